import type { FC } from 'react';

import type { OrderViewProps } from '../orderView';

/** Confirms that the shop has refused the order. */
export const OrderRefusedByReasonPullUp: FC<Pick<OrderViewProps, 'orderUID' | 'steps'>> = () => null;
