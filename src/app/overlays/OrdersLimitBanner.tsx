import { useState } from 'react';

import { OrdersLimit } from '@/app/overlays/OrdersLimit';
import { isAuthLoggedIn } from '@/store/auth/selectors';
import { tellEnding } from '@/store/changes/changeActions';
import { useSending } from '@/store/changes/useSending';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { isLimitNews } from '@/store/ordersLimit/isLimitNews';
import { limitRaise } from '@/store/ordersLimit/limitRaise';
import { hideLimitModalForDay } from '@/store/ordersLimit/ordersLimitActions';
import { getOrdersLimit, isOrdersLimitHidden } from '@/store/ordersLimit/selectors';
import { isUserCourier } from '@/store/role/selectors';

/** Warns a shop whose orders for today run out, and lets it take more. */
export function OrdersLimitBanner() {
  const dispatch = useAppDispatch();
  const { isBusy, send } = useSending(limitRaise, { onEnd: tellEnding });
  const limit = useAppSelector(getOrdersLimit);
  const isAllowed = useAppSelector((state) => isAuthLoggedIn(state) && !isUserCourier(state));
  const isHidden = useAppSelector(isOrdersLimitHidden);

  // A session that was confirmed before the screens came may have brought a low limit already.
  const [seen, setSeen] = useState({ limit: Infinity, isShown: false });
  if (seen.limit !== limit) setSeen({ limit, isShown: isLimitNews(seen.limit, limit, seen.isShown) });

  if (!isAllowed || isHidden || !seen.isShown) return null;
  return (
    <OrdersLimit
      reachedLimit={limit === 0}
      isUpdating={isBusy}
      onAddLimit={() => void send(undefined)}
      onHide={() => dispatch(hideLimitModalForDay())}
      onClose={() => setSeen({ limit, isShown: false })}
    />
  );
}
