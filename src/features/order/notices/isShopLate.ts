import { STATUS } from '@/store/ordersNew/orderConstants';
import type { OrderRecord, OrderStatus } from '@/store/ordersNew/orderTypes';

const WITH_MARKETPLACE: OrderStatus[] = [STATUS.DELIVERY_SELF, STATUS.DELIVERY_COURIER];

type Facts = Pick<OrderRecord, 'isNotOnTime' | 'isCDEKOrder' | 'isUltraViolence' | 'inAppStatus'>;

/** The marketplace answers for the time of parcels, and of the orders that its own courier carries. */
export const isShopLate = (order: Facts) =>
  order.isNotOnTime &&
  !order.isCDEKOrder &&
  !(order.isUltraViolence && WITH_MARKETPLACE.includes(order.inAppStatus));
