import type { ReactNode } from 'react';

import { useAppSelector } from '@/store/hooks';
import { isShopKnown } from '@/store/shop/selectors';
import * as shopActions from '@/store/shop/shopActions';
import { useLoading } from '@/store/useLoading';
import { Loaded } from '@/ui/states/Loaded';

/** Nobody edits the shop's data before they are there. A colleague may have changed them since they came. */
export function WhenShopIsKnown({ children }: { children: ReactNode }) {
  const isKnown = useAppSelector(isShopKnown);
  return (
    <Loaded isKnown={isKnown} {...useLoading(shopActions.fetch())}>
      {children}
    </Loaded>
  );
}
