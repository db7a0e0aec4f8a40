import { lacksMarkingCodes } from '@/store/ordersNew/lacksMarkingCodes';
import type { OrderRecord } from '@/store/ordersNew/orderTypes';

/** What has to be done before an order can count as assembled. */
export type Obstacle = 'data' | 'day' | 'codes';

type Facts = Pick<OrderRecord, 'isCDEKOrder' | 'isUltraViolence' | 'isDeliveryBlocking' | 'mainProducts'>;

/** The first thing in the way: missing address or time, a delivery on a later day, marking codes. */
export function findObstacle(order: Facts, isAddressOrTimeEmpty: boolean): Obstacle | undefined {
  // A parcel has neither a courier to find nor an hour to keep.
  if (!order.isCDEKOrder) {
    if (order.isUltraViolence && isAddressOrTimeEmpty) return 'data';
    if (order.isDeliveryBlocking) return 'day';
  }
  return lacksMarkingCodes(order.mainProducts) ? 'codes' : undefined;
}
