import { isEmptyValue } from './isEmptyValue';

test.each<[unknown, boolean]>([
  ['', true],
  ['Rose', false],
  [[], true],
  [{ val: '', name: '', quantity: '' }, true],
  [{ val: '12' }, false],
  [{ name: 'Rose' }, false],
  [{ quantity: '3' }, false],
  [[{ name: '' }, { name: 'Rose' }], false],
])('%j is empty: %s', (value, expected) => expect(isEmptyValue(value)).toBe(expected));
