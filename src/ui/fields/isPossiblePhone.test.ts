import { isPossiblePhone } from './isPossiblePhone';

test.each([
  ['34600111222', true],
  ['+34 600 111 222', true],
  ['++34600111222', true],
  ['346001', false],
  ['3460011122233344', false],
  ['+', false],
  ['', false],
])('%j may be a phone number: %s', (phone, isPossible) => {
  expect(isPossiblePhone(phone)).toBe(isPossible);
});
