import { calculateDiscount } from './calculateDiscount';

test.each([
  ['1500', '10', '150.00'],
  ['1200,5', '10', '120.05'],
  ['1500', '', undefined],
  ['1500', '0', undefined],
  ['1500', '100', undefined],
  ['1500', '5,5', undefined],
  ['', '10', undefined],
  ['a lot', '10', undefined],
  ['1.200', '10', undefined],
])('a price of "%s" less %s per cent', (price, discount, saved) => {
  expect(calculateDiscount(price, discount)).toBe(saved);
});
