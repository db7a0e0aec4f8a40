import type { FC } from 'react';

import type { OrderViewProps } from '../orderView';

/** Who ordered, and who receives the order. */
export const CustomerReceiverBlock: FC<Pick<OrderViewProps, 'orderUID' | 'order'>> = () => null;
