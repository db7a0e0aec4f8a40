import type { FinanceHistoryDay } from '@/store/financeNew/types';

import { hasNewPayout } from './hasNewPayout';

const day = (date: number, ...entries: [type: number, sum: string][]) =>
  ({ date, details: entries.map(([type, sum]) => ({ type, sum })) }) as FinanceHistoryDay;

const KNOWN = [day(3, [1, '200.00']), day(2, [0, '10.00'])];
const OLDER = day(1, [0, '10.00']);

test.each([
  ['nothing has changed', KNOWN, false],
  ['older days have come', [...KNOWN, OLDER], false],
  ['as much was earned', [day(3, [1, '10.00'], [1, '200.00']), KNOWN[1]], false],
  ['another sum was paid', [day(4, [0, '20.00']), ...KNOWN], false],
  ['it was paid on a known day', [day(3, [0, '10.00'], [1, '200.00']), KNOWN[1]], true],
  ['it was paid, and older days are missing', [day(3, [0, '10.00'], [1, '200.00'])], true],
  ['it was paid on a new day', [day(4, [0, '10.00']), ...KNOWN], true],
])('a payout of 10 shows in the history when %s: %#', (_name, now, isThere) =>
  expect(hasNewPayout(KNOWN, now, '10')).toBe(isThere),
);
