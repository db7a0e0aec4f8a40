import { isStockCount } from './isStockCount';

test.each([
  ['0', true],
  ['', true],
  ['12', true],
  ['-1', false],
  ['-', false],
  ['1,000', false],
  ['few', false],
])('whether "%s" is a stock: %s', (text, isStock) => expect(isStockCount(text)).toBe(isStock));
