import type { OrderRecord } from '@/store/ordersNew/orderTypes';

/** When the marketplace's courier comes for an order that no other one may deliver; nothing while that isn't known. */
export function getHandover({ isUltraViolence, qvDelivery }: OrderRecord) {
  const time = isUltraViolence ? qvDelivery?.courierTime : undefined;
  return time?.stringDate || time?.from ? time : undefined;
}
