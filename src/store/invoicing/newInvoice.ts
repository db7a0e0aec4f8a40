import { INVOICING_ADD_NEW } from '@/core/store/actionTypes';
import { encodeForm } from '@/core/request/encodeForm';
import type { RequestAction } from '@/core/store/types';
import type { OrderUID, RawOrder } from '@/store/ordersNew/orderTypes';

/** Asks the customer to pay more for an order. */
export const newInvoice = (
  orderUID: OrderUID,
  sum: number | string,
  currency: string,
  comment: string,
  reason: string,
): RequestAction<{ id: number; data: RawOrder }> => ({
  type: INVOICING_ADD_NEW,
  payload: {
    endpoint: 'surcharge/add/',
    data: encodeForm({ order_id: orderUID.id, sum, currency, comment, reason }),
  },
});
