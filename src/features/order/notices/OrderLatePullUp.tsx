import type { FC } from 'react';

import type { OrderViewProps } from '../orderView';

/** The time of the delivery has passed. */
export const OrderLatePullUp: FC<OrderViewProps> = () => null;
