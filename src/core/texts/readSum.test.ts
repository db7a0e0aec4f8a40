import { readSum } from './readSum';

test.each([
  ['100', '100'],
  ['100.5', '100.5'],
  ['12,50', '12.50'],
  [' 1 284.60', '1284.60'],
  ['-5', '-5'],
  ['1,000', undefined],
  ['1,000.50', undefined],
  ['1.005', undefined],
  ['0', undefined],
  ['0,00', undefined],
  ['', undefined],
  ['-', undefined],
  ['all', undefined],
])('"%s" asks for %s', (typed, sum) => expect(readSum(typed)).toBe(sum));
