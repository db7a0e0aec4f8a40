import { financeAccount } from './types';

test('requisites are texts and lists, and one that the marketplace holds as nothing is there all the same', () => {
  const sent = { business_form: 6, pay_pal: null, document_type: 0, founders: null, fns_status: 'COMPLETED' };
  expect(financeAccount(sent)).toEqual({
    business_form: '6',
    pay_pal: null,
    document_type: '0',
    founders: [],
    fns_status: 'COMPLETED',
  });
});
