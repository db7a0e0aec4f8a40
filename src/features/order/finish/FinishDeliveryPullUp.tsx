import type { FC } from 'react';

import type { OrderViewProps } from '../orderView';

/** Who has received the order. */
export const FinishDeliveryPullUp: FC<OrderViewProps> = () => null;
