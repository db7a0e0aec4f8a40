import { EVERYTHING, keyOf, toggleFilter, toggleSorting } from './selection';

const available = ['all', 'inStock', 'notStock', 'starred'];

test.each([
  [['inStock'], 'starred', ['inStock', 'starred']],
  [['inStock', 'notStock'], 'starred', ['inStock', 'notStock', 'starred', 'all']],
  [available, 'starred', ['inStock', 'notStock']],
  [available, 'all', []],
  [['inStock'], 'all', available],
])('ticked %j, then %s', (ticked, value, expected) => {
  expect(toggleFilter(ticked, value, available)).toEqual(expected);
});

test('the same order again turns round, another one keeps its direction', () => {
  const oldest = toggleSorting({ type: 'id', biggestFirst: true }, 'id');
  expect(oldest).toEqual({ type: 'id', biggestFirst: false });
  expect(toggleSorting(oldest, 'rating')).toEqual({ type: 'rating', biggestFirst: false });
});

test('what the server would answer alike is one question', () => {
  const key = keyOf(EVERYTHING);
  expect(keyOf({ ...EVERYTHING, filters: available })).toBe(key);
  expect(keyOf({ ...EVERYTHING, filters: ['inStock'] })).not.toBe(key);
  const search = { ...EVERYTHING, search: 'rose' };
  expect(keyOf({ ...search, filters: ['inStock'] })).toBe(keyOf(search));
});
