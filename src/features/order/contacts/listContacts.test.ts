import { STATUS } from '@/store/ordersNew/orderConstants';

import { listContacts } from './listContacts';

const accepted = {
  inAppStatus: STATUS.ACCEPTED,
  receiverIsCustomer: false,
  withoutRecipientNotify: false,
};

test.each([
  ['an accepted order', accepted, 'customer receiver'],
  ['an order under way', { ...accepted, inAppStatus: STATUS.DELIVERY_COURIER }, 'customer receiver'],
  ['a new order', { ...accepted, inAppStatus: STATUS.NEW }, ''],
  ['a delivered order', { ...accepted, inAppStatus: STATUS.COMPLETED }, ''],
  ['a surprise', { ...accepted, withoutRecipientNotify: true }, 'customer'],
  ['an order for the customer', { ...accepted, receiverIsCustomer: true }, 'customer'],
])('for %s the shop reaches: %s', (_name, order, contacts) => {
  expect(listContacts(order).join(' ')).toBe(contacts);
});
