import { cropSquare } from './cropSquare';

const wide = { width: 4000, height: 3000 };

test.each([
  ['the middle at first', { x: 0, y: 0, scale: 1 }, { originX: 500, originY: 0, side: 3000 }],
  ['the left edge, pulled to the right', { x: 50, y: 0, scale: 1 }, { originX: 0, originY: 0, side: 3000 }],
  ['half of it, twice as near', { x: 0, y: 0, scale: 2 }, { originX: 1250, originY: 750, side: 1500 }],
  ['a corner', { x: -10000, y: -10000, scale: 3 }, { originX: 3000, originY: 2000, side: 1000 }],
])('a window of 300 shows %s', (_name, place, square) => {
  expect(cropSquare(place, 300, wide)).toEqual(square);
});
