import { holds } from './holds';

test.each([
  // A browser sends the end of a line as two characters.
  ['Roses\r\nand peonies', 'Roses\nand peonies', true],
  ['Roses and peonies', 'Roses\nand peonies', false],
  [5, ' 5 ', true],
  [71, '7', false],
  [{ val: '2', measure: 1 }, { val: 2 }, true],
  [['a', 'b'], ['b', 'a'], true],
  [['a', 'b'], ['a'], false],
])('%j holds %j: %s', (held, sent, isHeld) => expect(holds(held, sent)).toBe(isHeld));
