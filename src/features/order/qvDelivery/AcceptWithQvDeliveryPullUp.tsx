import type { FC } from 'react';

import type { OrderViewProps } from '../orderView';

/** Orders the marketplace's courier. */
export const AcceptWithQvDeliveryPullUp: FC<Pick<OrderViewProps, 'orderUID' | 'order'>> = () => null;
