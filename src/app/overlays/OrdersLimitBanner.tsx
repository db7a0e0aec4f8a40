import { useState } from 'react';

import { OrdersLimit } from '@/app/overlays/OrdersLimit';
import { isAuthLoggedIn } from '@/store/auth/selectors';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { isLimitNews } from '@/store/ordersLimit/isLimitNews';
import { hideLimitModalForDay, increaseLimit } from '@/store/ordersLimit/ordersLimitActions';
import { getOrdersLimit, isOrdersLimitHidden, isOrdersLimitUpdating } from '@/store/ordersLimit/selectors';
import { isUserCourier } from '@/store/role/selectors';
import { useRequest } from '@/store/useRequest';

/** Warns a shop whose orders for today run out, and lets it take more. */
export function OrdersLimitBanner() {
  const dispatch = useAppDispatch();
  const send = useRequest();
  const limit = useAppSelector(getOrdersLimit);
  const isAllowed = useAppSelector((state) => isAuthLoggedIn(state) && !isUserCourier(state));
  const isHidden = useAppSelector(isOrdersLimitHidden);
  const isUpdating = useAppSelector(isOrdersLimitUpdating);

  // A session that was confirmed before the screens came may have brought a low limit already.
  const [seen, setSeen] = useState({ limit: Infinity, isShown: false });
  if (seen.limit !== limit) setSeen({ limit, isShown: isLimitNews(seen.limit, limit, seen.isShown) });

  if (!isAllowed || isHidden || !seen.isShown) return null;
  return (
    <OrdersLimit
      reachedLimit={limit === 0}
      isUpdating={isUpdating}
      onAddLimit={() => send(increaseLimit())}
      onHide={() => dispatch(hideLimitModalForDay())}
      onClose={() => setSeen({ limit, isShown: false })}
    />
  );
}
