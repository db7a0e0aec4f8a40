import { DELIVERY_TYPE, ORDER_STATUS } from '@/store/merch/merchConstants';
import type { MerchOrder } from '@/store/merch/types';

import { sumItems } from '../parts/sumItems';

const BY_POST: number[] = [DELIVERY_TYPE.POST, DELIVERY_TYPE.BEL_POST];

type Facts<Name extends keyof MerchOrder> = Pick<MerchOrder, Name>;

export const isPayable = ({ items }: Facts<'items'>) => sumItems(items) > 0;

/** Whether the marketplace has to be asked if an order is paid. */
export const mayBeUnpaid = (order: Facts<'items' | 'payment_status'>) =>
  isPayable(order) && !order.payment_status;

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
