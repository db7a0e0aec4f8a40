import { isNameComplete, isShopEmail } from './stepRules';

const emailOf = (length: number) => 'shop@example.com'.padStart(length, 'a');

test.each([
  ['the longest', emailOf(63), true],
  ['one too long', emailOf(64), false],
  ['one with a blank behind it', 'shop@example.com ', true],
  ['half of one', 'shop@', false],
  ['none', '', false],
])('a shop’s e-mail address: %s', (_name, email, isTaken) => expect(isShopEmail(email)).toBe(isTaken));

test('the shortest name has three letters', () =>
  expect(['Li', 'Lee'].map(isNameComplete)).toEqual([false, true]));
