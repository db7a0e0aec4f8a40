import { SERVER_STATUS, STATUS } from '@/store/ordersNew/orderConstants';
import type { OrderRecord } from '@/store/ordersNew/orderTypes';

import { STATUS_LOOKS, type StatusLook } from '../statusLooks';

export type CourierStatus = 'done' | 'accepted' | 'new' | 'after_photo' | 'before_photo';

/** How an order stands for the person who brings it. */
export function getCourierStatus({ status, courierLeft, inAppStatus }: OrderRecord): CourierStatus {
  if (status === SERVER_STATUS.DONE) return 'done';
  if (status === SERVER_STATUS.IN_DELIVERY) return courierLeft ? 'accepted' : 'new';
  return inAppStatus === STATUS.PHOTO ? 'after_photo' : 'before_photo';
}

export const COURIER_LOOKS: Record<CourierStatus, StatusLook> = {
  done: STATUS_LOOKS[STATUS.COMPLETED],
  accepted: { icon: 'truck', color: '#6A93D2', ink: '#3d6bb0' },
  new: { icon: 'bell', color: '#6A93D2', ink: '#3d6bb0' },
  after_photo: STATUS_LOOKS[STATUS.PHOTO],
  before_photo: STATUS_LOOKS[STATUS.ACCEPTED],
};
