import { isFeeValid } from './isFeeValid';

test.each([
  ['300', 300, true],
  [' 300.50 ', 300, true],
  ['300,50', 300, true],
  ['299', 300, false],
  ['', 300, false],
  ['3e5', 300, false],
  ['300 r', 300, false],
  ['Infinity', 300, false],
  ['', 0, true],
  ['whatever', undefined, true],
])('the fee "%s" with the minimum %p: %p', (text, minimum, isValid) => {
  expect(isFeeValid(text, minimum)).toBe(isValid);
});
