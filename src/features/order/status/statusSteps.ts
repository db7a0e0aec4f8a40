import { STATUS } from '@/store/ordersNew/orderConstants';
import type { OrderStatus } from '@/store/ordersNew/orderTypes';

/** The road of an order. The block of its state points at the step where it stands. */
export const STEPS: readonly OrderStatus[] = [
  STATUS.NEW,
  STATUS.ACCEPTED,
  STATUS.PHOTO,
  STATUS.DELIVERY_COURIER,
  STATUS.COMPLETED,
];

export const STEP_SIZE = 3.3;
