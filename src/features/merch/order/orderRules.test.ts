import { DELIVERY_TYPE, ORDER_STATUS, PAYMENT_STATUS } from '@/store/merch/merchConstants';
import type { MerchOrder } from '@/store/merch/types';

import { findChangeable, findEnd, findPayment, mayBeUnpaid } from './orderRules';

const { NEW, ACCEPTED, READY, DELIVERY, COMPLETED, CANCELED, RETURN } = ORDER_STATUS;
const { COURIER_INTER, CDEK_PVZ, POST, BEL_POST } = DELIVERY_TYPE;

const describeOrder = (status: number, price: number, delivery_type: number = COURIER_INTER) =>
  ({ status, delivery_type, items: [{ price, quantity: 1 }] }) as MerchOrder;

test.each([
  ['free', 0, COURIER_INTER, ['recipient', 'way', 'items']],
  ['priced at the smallest coin', 0.01, CDEK_PVZ, ['recipient', 'way']],
  ['free, sent by post', 0, POST, ['recipient', 'items']],
  ['priced, sent by the Belarusian post', 5, BEL_POST, ['recipient']],
])('a new order that is %s can be changed in part', (_what, price, type, parts) => {
  const changeable = findChangeable(describeOrder(NEW, price, type));
  expect(Object.entries(changeable).flatMap(([part, isOpen]) => (isOpen ? [part] : []))).toEqual(parts);
});

test.each([0, ACCEPTED, READY, DELIVERY, COMPLETED, CANCELED, RETURN])(
  'nothing of an order in state %i can be changed',
  (status) =>
    expect(findChangeable(describeOrder(status, 0))).toEqual({ recipient: false, way: false, items: false }),
);

test.each([
  [NEW, 0, 'cancellation'],
  [NEW, 0.01, 'support'],
  [ACCEPTED, 0, undefined],
  [READY, 5, undefined],
  [DELIVERY, 0, 'arrival'],
  [DELIVERY, 5, 'arrival'],
  [COMPLETED, 0, undefined],
  [CANCELED, 0, undefined],
])('an order in state %i at the price %d ends by %s', (status, price, end) =>
  expect(findEnd(describeOrder(status, price))).toBe(end),
);

test.each([
  [PAYMENT_STATUS.WITHOUT_PAYMENT, 0.01, true],
  [undefined, 5, true],
  [PAYMENT_STATUS.WITHOUT_PAYMENT, 0, false],
  [PAYMENT_STATUS.AWAITING_PAYMENT, 5, false],
  [PAYMENT_STATUS.PAID, 5, false],
])('with the payment status %s and the price %d an order may be unpaid: %s', (status, price, isOpen) =>
  expect(mayBeUnpaid({ ...describeOrder(NEW, price), payment_status: status })).toBe(isOpen),
);

test.each([
  ['awaits its payment', DELIVERY, PAYMENT_STATUS.AWAITING_PAYMENT, 5, true],
  ['awaits it after the delivery', COMPLETED, PAYMENT_STATUS.WITHOUT_PAYMENT, 5, true],
  ['awaits none since it was cancelled', CANCELED, PAYMENT_STATUS.WITHOUT_PAYMENT, 5, false],
  ['awaits none since it went back', RETURN, PAYMENT_STATUS.AWAITING_PAYMENT, 5, false],
  ['was cancelled and paid back', CANCELED, PAYMENT_STATUS.REFUNDED, 5, true],
  ['is free', NEW, PAYMENT_STATUS.WITHOUT_PAYMENT, 0, false],
  ['has a price, and a payment that nobody tells of', NEW, undefined, 5, true],
])('an order that %s tells of its payment: %5$s', (_what, status, payment_status, price, isTold) =>
  expect(findPayment({ ...describeOrder(status, price), payment_status })).toBe(
    isTold ? (payment_status ?? NaN) : undefined,
  ),
);
