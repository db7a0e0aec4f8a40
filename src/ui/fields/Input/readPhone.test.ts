import { readPhone } from './PhoneInput';

test.each([
  ['typing goes on', '34 6', '34 60', '34 60'],
  ['a pasted national number keeps the code in front of it', '34', '34600111222', '34600111222'],
  ['a pasted number with its country', '34', '34+7 701 234 56 78', '7 701 234 56 78'],
  ['a pasted number with its country and no plus', '34', '3434600111222', '34600111222'],
  ['a pasted number as it is dialled in Russia', '7', '78 916 100-00-03', '79161000003'],
  ['the same in an empty field', '', '8 916 100 00 03', '79161000003'],
  ['a number of a country whose code begins with 8', '', '+84 912 345 678', '84 912 345 678'],
  ['letters', '34', '34a', '34'],
])('%s', (_, before, text, expected) => {
  expect(readPhone(before, text)).toBe(expected);
});
