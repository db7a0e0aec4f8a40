import { hasNewEntry } from '@/store/financeNew/historyEntries';

test.each([
  ['none', [], [], false],
  ['the first', [], [5], true],
  ['the same one', [5], [5], false],
  ['a second one at another time', [5], [6, 5], true],
  ['the same ones', [5, 3], [5, 3], false],
  ['a second one in the same second', [5], [5, 5], true],
  ['one more, while an older one has left the page', [5, 3], [7, 5], true],
  ['fewer', [5, 3], [5], false],
])('payouts of a sum in the history, before and now: %s', (_name, before, now, isNew) =>
  expect(hasNewEntry(before, now)).toBe(isNew),
);
