import { DELIVERY_TYPE, ORDER_STATUS, PAYMENT_STATUS } from '@/store/merch/merchConstants';
import type { MerchOrder } from '@/store/merch/types';

import { sumItems } from '../parts/sumItems';

const BY_POST: number[] = [DELIVERY_TYPE.POST, DELIVERY_TYPE.BEL_POST];

type Facts<Name extends keyof MerchOrder> = Pick<MerchOrder, Name>;

const isPayable = ({ items }: Facts<'items'>) => sumItems(items) > 0;

const GIVEN_UP: number[] = [ORDER_STATUS.CANCELED, ORDER_STATUS.RETURN];

/** Nobody pays for what was cancelled or went back. */
const canBePaid = (order: Facts<'items' | 'status'>) => isPayable(order) && !GIVEN_UP.includes(order.status);

const AWAITED: (number | undefined)[] = [PAYMENT_STATUS.WITHOUT_PAYMENT, PAYMENT_STATUS.AWAITING_PAYMENT];

/** How the payment of an order stands, where there is one or will be; not a number where nobody says. */
export function findPayment(order: Facts<'items' | 'status' | 'payment_status'>) {
  const isTold = AWAITED.includes(order.payment_status) ? canBePaid(order) : isPayable(order);
  return isTold ? (order.payment_status ?? NaN) : undefined;
}

/** Whether the marketplace has to be asked if an order is paid. */
export const mayBeUnpaid = (order: Facts<'items' | 'status' | 'payment_status'>) =>
  canBePaid(order) && !order.payment_status;

/**
 * What can be changed until the marketplace packs the order. The post leaves no choice of the way, and what has a price
 * stays as it was agreed.
 */
export function findChangeable(order: Facts<'status' | 'delivery_type' | 'items'>) {
  const isNew = order.status === ORDER_STATUS.NEW;
  return {
    recipient: isNew,
    way: isNew && !BY_POST.includes(order.delivery_type),
    items: isNew && !isPayable(order),
  };
}

/** How the shop can end an order: an order with a price is only cancelled by the support. */
export function findEnd(
  order: Facts<'status' | 'items'>,
): 'arrival' | 'cancellation' | 'support' | undefined {
  if (order.status === ORDER_STATUS.DELIVERY) return 'arrival';
  if (order.status !== ORDER_STATUS.NEW) return undefined;
  return isPayable(order) ? 'support' : 'cancellation';
}
