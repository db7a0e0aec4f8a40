import { describeInvoice } from './describeInvoice';

test.each([
  ['auto_delivery', true, 'waiting_payment bad_payment_new waiting_payment paid'],
  ['auto_delivery', false, 'waiting_payment bad_payment_auto waiting_payment paid'],
  ['shop', false, 'waiting_payment bad_payment cash paid'],
  [undefined, true, 'waiting_payment bad_payment cash paid'],
])('an invoice of type %s, deleted %s, when new, bad, cash and paid', (type, is_deleted, states) => {
  const found = ['new', 'bad', 'cash', 'done'].map(
    (status) => describeInvoice({ type, status, is_deleted }).state,
  );
  expect(found).toEqual(states.split(' ').map((state) => `order.${state}`));
});
