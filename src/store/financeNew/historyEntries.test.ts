import { hasNewEntry, hasNewest } from '@/store/financeNew/historyEntries';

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

const days = (...dates: number[]) => dates.map((date) => ({ date, details: [] }));
const fortnight = Array.from({ length: 14 }, (_, day) => day + 1);

test.each([
  ['no history', [], true],
  ['a history that could not be read', undefined, false],
  ['a whole history from its oldest day on', days(1, 2, 3), true],
  ['a page that begins with the newest day', days(...fortnight.toReversed()), true],
  ['a page that begins with the oldest day', days(...fortnight), false],
])('what was done last shows in %s: %p', (_name, history, isShown) =>
  expect(hasNewest(history)).toBe(isShown),
);
