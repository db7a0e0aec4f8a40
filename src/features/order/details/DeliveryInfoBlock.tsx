import type { FC } from 'react';

import type { OrderViewProps } from '../orderView';

/** When and where the order has to go. */
export const DeliveryInfoBlock: FC<OrderViewProps> = () => null;
