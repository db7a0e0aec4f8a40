import type { FC } from 'react';

import type { OrderRecord } from '@/store/ordersNew/orderTypes';

interface Props {
  order: OrderRecord;
  goBack: () => void;
}

/** Stands in place of an order that isn't the shop's any more. */
export const OrderGoneOverlay: FC<Props> = () => null;
