import type { FC } from 'react';

import type { OrderViewProps } from '../orderView';

/** How couriers find the shop. */
export const ShopLandmarkPullUp: FC<Pick<OrderViewProps, 'orderUID' | 'order'>> = () => null;
