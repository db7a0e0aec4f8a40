import type { FC } from 'react';

import type { OrderProduct, OrderStatus, OrderUID } from '@/store/ordersNew/orderTypes';

interface Props {
  data: OrderProduct;
  currency: string;
  isUserCourier: boolean;
  hideTopLine?: boolean;
  /** For main products only, like the three below. */
  openProductQRPreview?: (id: OrderProduct['id']) => void;
  inAppStatus?: OrderStatus;
  orderUID?: OrderUID;
  /** For additional products only. */
  isPickup?: boolean;
}

/** A line of the order. */
export const OrderProductRow: FC<Props> = () => null;
