import type { FinanceHistoryEntry } from '@/store/financeNew/types';

import { describeEntry } from './describeEntry';

test.each<[string, Partial<FinanceHistoryEntry>, ...unknown[]]>([
  ['earned and waiting', { type: 1, status: 1 }, 'payment_wait', 'income', 'LOCKED_ACCOUNT'],
  ['earned and free', { type: 1, status: 2 }, 'payment_unblocked', 'income', undefined],
  ['a payout on its way', { type: 0, status: 1 }, 'payment_wait', 'payout', 'WAITING_FOR_OUTPUT'],
  ['without an explanation', { type: 0, status: 1, disableModal: true }, 'payment_wait', 'payout', undefined],
  ['a payout that arrived', { type: 0, status: 2 }, 'payment_done', 'payout', 'SENT_MONEY'],
  ['a payout that failed', { type: 0, status: 3 }, 'payment_cancel', 'payout', undefined],
  ['a surcharge', { type: 1, status: 1, surcharge: true }, 'payment_paid', 'income', 'LOCKED_ACCOUNT'],
  ['a penalty', { type: 1, status: 2, penalty: true, disableModal: true }, undefined, 'loss', 'FINE'],
  ['a charge', { type: 1, status: 2, outgoings: true }, undefined, 'loss', 'OTHER_COST'],
  ['the usual charge', { outgoings: true, sum: '-500.00', currency: 'RUB' }, undefined, 'loss', 'COST'],
  ['as much of other money', { outgoings: true, sum: '500.00' }, undefined, 'loss', 'OTHER_COST'],
])('%s', (_, entry, state, kind, explanation) => {
  const found = describeEntry({ title: '', sum: 1, currency: 'EUR', ...entry } as FinanceHistoryEntry);
  expect(found).toMatchObject({ kind });
  expect([found.state, found.explanation]).toEqual([state && `finance.${String(state)}`, explanation]);
});
