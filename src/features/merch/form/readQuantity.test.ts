import { readQuantity } from './readQuantity';

test.each([
  ['3', 3],
  [' 12 ', 12],
  ['0', 0],
  ['-2', 0],
  ['1.5', 0],
  ['1.000', 0],
  ['abc', 0],
  ['', 0],
])('%j means %d', (text, count) => {
  expect(readQuantity(text)).toBe(count);
});
