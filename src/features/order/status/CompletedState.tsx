import type { FC } from 'react';

import type { OrderViewProps } from '../orderView';

/** The order has been delivered: reviews and disputes. */
export const CompletedState: FC<OrderViewProps> = () => null;
