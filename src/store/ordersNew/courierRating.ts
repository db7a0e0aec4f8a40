import { QV_DELIVERY_STATUS } from '@/store/ordersNew/orderConstants';
import type { OrderRecord } from '@/store/ordersNew/orderTypes';

const { WENT_TO_STORE, FINISHED } = QV_DELIVERY_STATUS;

type Facts = Pick<OrderRecord, 'isUsingQvDelivery' | 'qvDelivery' | 'qvCourierInfo'>;

const isUnrated = ({ qvDelivery, qvCourierInfo }: Pick<Facts, 'qvDelivery' | 'qvCourierInfo'>) =>
  Boolean(qvCourierInfo) && !qvCourierInfo?.rating && !qvDelivery?.courier?.rating;

/** Whether one of the marketplace's couriers brought the order and the shop has not rated them yet. */
export const isCourierUnrated = (order: Facts): boolean => order.isUsingQvDelivery && isUnrated(order);

/** Whether the marketplace's courier can be rated already: from the way to the shop on, and once. */
export function canRateCourier(order: Pick<Facts, 'qvDelivery' | 'qvCourierInfo'>): boolean {
  const progress = order.qvDelivery?.orderStatus ?? NaN;
  return progress >= WENT_TO_STORE && progress <= FINISHED && isUnrated(order);
}
