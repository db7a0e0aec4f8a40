import { formatPrice } from './formatPrice';

test.each([
  [1234567.891, 'RUB', '1 234 567.89 ₽'],
  [-5, 'USD', '-$ 5'],
  ['1 500,5', 'EUR', '€ 1 500.5'],
  [1.005, 'GBP', '£ 1.01'],
  [-0.001, 'UAH', '0 ₴'],
  [0, 'BYN', '0 Br'],
  [1500, 'chf', '1 500 CHF'],
  [undefined, 'RUB', undefined],
])('%p in %s reads %p', (value, currency, text) => {
  expect(formatPrice(value, currency)).toBe(text);
});
