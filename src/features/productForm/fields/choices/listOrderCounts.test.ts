import { listOrderCounts } from './listOrderCounts';

test.each([
  [2, 4, [2, 3, 4]],
  ['3', '3', [3]],
  [4, 3, []],
  [0, 3, []],
  [1, undefined, []],
])('from %s to %s', (min_value, max_value, counts) =>
  expect(listOrderCounts({ min_value, max_value })).toEqual(counts),
);
