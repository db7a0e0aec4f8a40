import type { FC } from 'react';

import type { OrderUID } from '@/store/ordersNew/orderTypes';

interface Props {
  mode: 'customer' | 'receiver';
  orderUID: OrderUID;
}

/** Opens the ways to reach a person of the order, and brings their sheet with it. */
export const ContactButton: FC<Props> = () => null;
