import { STATUS } from '@/store/ordersNew/orderConstants';
import type { OrderRecord } from '@/store/ordersNew/orderTypes';

type Facts = Pick<OrderRecord, 'requiredPrevPhoto' | 'isCDEKOrder'>;

/** Whether the customer is to see the order before it leaves. Nobody photographs a parcel. */
export const needsPhoto = ({ requiredPrevPhoto, isCDEKOrder }: Facts) => requiredPrevPhoto && !isCDEKOrder;

/** Whether the order may count as assembled without a photo. Some users may leave out one that is wanted. */
export const canSkipPhoto = (order: Facts, canSkipStatuses: boolean) => canSkipStatuses || !needsPhoto(order);

/** Whether the order has left the table: a courier takes it along, or has it already. */
export const isHandedOver = (order: Facts & Pick<OrderRecord, 'inAppStatus'>) =>
  order.inAppStatus === STATUS.DELIVERY_COURIER || isReadyToLeave(order);

/** Whether a courier may take the order right away: it is assembled, or nobody wants to see it first. */
export const isReadyToLeave = (order: Facts & Pick<OrderRecord, 'inAppStatus'>) =>
  order.inAppStatus === STATUS.PHOTO || !needsPhoto(order);
