import type { RootState } from '@/store/types';

import { listPayoutMethods } from './listPayoutMethods';

const ACCOUNT = { title: 'Company', nav: 'FinanceAccount', type: 'rs', business_form: '2' };
const PAYPAL = { title: 'PayPal', nav: 'FinancePaypal', type: 'paypal' };
const REQUISITES = { business_form: '2', legal_name: 'Peony and Fern', face: 'Olivia Marsh' };

const list = (paymentTypes: object[], requisites: object = REQUISITES) =>
  listPayoutMethods({
    financeNew: {
      paymentTypes,
      account: { value: requisites },
      card: { value: '4242424242424821' },
      paypal: { value: 'pay@shop.example' },
    },
  } as unknown as RootState).map(({ value, title, desc }) => [value, title, desc]);

test('what the shop has entered is listed so far as it is offered, a card by its last digits', () => {
  const account = ['rs', 'Company', 'Peony and Fern'];
  expect(list([ACCOUNT])).toEqual([account]);
  expect(list([ACCOUNT, PAYPAL])).toEqual([
    account,
    ['card', 'Bank transfer', '**** 4821'],
    ['paypal', 'PayPal', 'pay@shop.example'],
  ]);
});

test('requisites of a form that is no longer offered, and none at all', () => {
  const renamed = { business_form: '9', rs: '407', face: 'Olivia Marsh' };
  expect(list([ACCOUNT], renamed)).toEqual([['rs', 'Company or sole trader', 'Olivia Marsh']]);
  // A card has no form either.
  expect(list([PAYPAL, ACCOUNT], { rs: '407' })[0]).toEqual(['rs', 'Company or sole trader', '']);
  expect(list([ACCOUNT], { legal_name: '', rs: '' })).toEqual([]);
});
