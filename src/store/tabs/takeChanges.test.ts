import { takeChanges } from '@/store/tabs/takeChanges';

test.each([
  [
    'what was changed there comes, what was changed here stays',
    { a: 1, b: 3 },
    { a: 1, b: 2 },
    { a: 9, b: 2 },
    { a: 9, b: 3 },
  ],
  ['what is new on either side is kept', { c: { x: 1 } }, {}, { d: { y: 1 } }, { c: { x: 1 }, d: { y: 1 } }],
  [
    'two changes within one record meet',
    { c: { x: 2, y: 1 } },
    { c: { x: 1, y: 1 } },
    { c: { x: 1, y: 2 } },
    { c: { x: 2, y: 2 } },
  ],
  [
    'what is gone there goes, though it held an empty field',
    { c: { x: 1, y: undefined } },
    { c: { x: 1 } },
    {},
    {},
  ],
  [
    'what is gone there stays where it was changed here',
    { c: 'typed on' },
    { c: 'typed' },
    {},
    { c: 'typed on' },
  ],
  [
    'what is gone here stays gone while something else changes there',
    {},
    { a: 1, b: 1 },
    { a: 1, b: 2 },
    { b: 2 },
  ],
  ['a list is taken whole', [1], [1], [1, 2], [1, 2]],
])('%s', (_name, mine, before, theirs, expected) =>
  expect(takeChanges<unknown>(mine, before, theirs)).toStrictEqual(expected),
);

test('without a change it stays the very same', () => {
  const mine = { c: { x: 1 } };
  expect(takeChanges(mine, { c: { x: 0 } }, { c: { x: 0 } })).toBe(mine);
});
