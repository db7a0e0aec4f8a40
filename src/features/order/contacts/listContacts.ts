import type { OrderRecord } from '@/store/ordersNew/orderTypes';
import { isInWork } from '@/store/ordersNew/selectors';

import type { ContactMode } from './people';

type Facts = Pick<OrderRecord, 'inAppStatus' | 'receiverIsCustomer' | 'withoutRecipientNotify'>;

/** Whom the shop may reach: nobody before the order is accepted, nor when it is over, and nobody who is to be surprised. */
export function listContacts(order: Facts): ContactMode[] {
  if (!isInWork(order)) return [];
  const isSurprise = order.withoutRecipientNotify;
  return order.receiverIsCustomer || isSurprise ? ['customer'] : ['customer', 'receiver'];
}
