import { isLimitNews } from '@/store/ordersLimit/isLimitNews';

test.each([
  ['a session that begins with enough', Infinity, 3, false, false],
  ['a session that begins with few', Infinity, 2, false, true],
  ['one more taken, with enough left', 4, 3, false, false],
  ['the third last one taken', 3, 2, false, true],
  ['a notice that was closed, and one order left', 2, 1, false, false],
  ['a notice that was closed, and none left', 1, 0, false, true],
  ['a notice that is open, and one order left', 2, 1, true, true],
  ['a limit raised to the threshold', 0, 2, true, true],
  ['a limit raised above it', 2, 3, true, false],
])('%s (%p, then %p)', (_name, before, limit, wasShown, isShown) => {
  expect(isLimitNews(before, limit, wasShown)).toBe(isShown);
});
