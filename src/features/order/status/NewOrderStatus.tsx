import type { FC } from 'react';

import type { OrderViewProps } from '../orderView';

/** A new order: accept it or reject it. */
export const NewOrderStatus: FC<OrderViewProps> = () => null;
