import { isAmount } from '@/core/texts/isAmount';

test.each([
  ['0.01', true],
  ['0', false],
  ['0,00', false],
  ['', false],
  ['-5', false],
  ['five', false],
])('"%s" is an amount: %p', (text, expected) => expect(isAmount(text)).toBe(expected));
