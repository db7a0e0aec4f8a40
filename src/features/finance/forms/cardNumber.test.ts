import { formatCardNumber, isCardNumberValid, isHolderComplete, lastDigits } from './cardNumber';

test.each([
  ['123', '123'],
  ['12345', '1234 5'],
  ['4242-4242 4242-4242', '4242 4242 4242 4242'],
  ['12345678901234567890', '1234 5678 9012 3456 789'],
])('the number %s is shown as %s', (typed, shown) => expect(formatCardNumber(typed)).toBe(shown));

test.each([
  ['4242424242424242', true],
  ['4242424242424243', false],
  ['4222222222222', true],
  ['378282246310005', true],
  ['424242424242', false],
  ['4242-4242-4242', false],
  ['12345678901234567', true],
])('whether %s can be a card: %s', (number, isValid) => expect(isCardNumberValid(number)).toBe(isValid));

test('the shortest name on a card has four letters', () =>
  expect(['LEE', 'LI W'].map(isHolderComplete)).toEqual([false, true]));

test('a saved card is never shown whole', () => expect(lastDigits('4242424242424821')).toBe('4821'));
