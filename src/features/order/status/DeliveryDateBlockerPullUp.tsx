import type { FC } from 'react';

import type { OrderViewProps } from '../orderView';

/** Stops the shop from preparing an order for a later day. */
export const DeliveryDateBlockerPullUp: FC<Pick<OrderViewProps, 'orderUID'>> = () => null;
