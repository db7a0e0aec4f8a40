import type { FC } from 'react';

import type { OrderInvoice, OrderRecord } from '@/store/ordersNew/orderTypes';

interface Props {
  invoices?: OrderInvoice[];
  sum: OrderRecord['sum'];
  currency: string;
}

/** The surcharges that the customer was asked for. */
export const OrderInvoicesList: FC<Props> = () => null;
