import type { FC } from 'react';

import type { OrderViewProps } from '../orderView';

/** The customer has refused the order. */
export const OrderRefusedByUserPullUp: FC<Pick<OrderViewProps, 'steps'>> = () => null;
