import type { FC } from 'react';

import type { OrderViewProps } from '../orderView';

/** The ways to the money of the order. */
export const OrderPriceSection: FC<OrderViewProps> = () => null;
