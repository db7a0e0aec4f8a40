import { sumItems } from './sumItems';

test.each([
  [[], 0],
  [[{ price: 0, quantity: '5' }], 0],
  [[{ price: 0.1, quantity: 3 }], 0.3],
  [[{ price: 1.005, quantity: '3' }], 3.02],
  [
    [
      { price: 150.5, quantity: '2' },
      { price: 99.99, quantity: 1 },
    ],
    400.99,
  ],
])('%j come to %d', (items, sum) => {
  expect(sumItems(items)).toBe(sum);
});
