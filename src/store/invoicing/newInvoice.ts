import { invoice } from '@/store/invoicing/invoiceRequests';
import { encodeForm } from '@/core/request/encodeForm';
import type { OrderUID } from '@/store/ordersNew/orderTypes';

/** Asks the customer to pay more for an order. */
export const newInvoice = (
  orderUID: OrderUID,
  sum: number | string,
  currency: string,
  comment: string,
  reason: string,
) =>
  invoice({
    endpoint: 'surcharge/add/',
    data: encodeForm({ order_id: orderUID.id, sum, currency, comment, reason }),
  });
