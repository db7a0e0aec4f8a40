import { readSum, spellSums } from './readSum';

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

test.each([
  ['1.200', ['1200', '1.20']],
  ['1,000', ['1000', '1.00']],
  ['1.005', ['1005']],
  ['12.000,5', ['12000.5']],
  ['1,234,567.89', ['1234567.89']],
  ['1200', []],
  ['12,50', []],
  ['1.2345', []],
  ['0.125', []],
])('"%s" is to be written as one of %j', (typed, spellings) => {
  expect(spellSums(typed)).toEqual(spellings);
  spellings.forEach((spelling) => expect(readSum(spelling)).toBe(spelling));
});
