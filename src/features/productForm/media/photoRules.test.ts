import { countPhotosLeft, isPhotoTooLarge } from './photoRules';

test('the largest photo has ten million bytes', () =>
  expect([10_000_000, 10_000_001].map(isPhotoTooLarge)).toEqual([false, true]));

test('a product has six photos at most', () =>
  expect([0, 5, 6, 7].map(countPhotosLeft)).toEqual([6, 1, 0, 0]));
