import { findBlocker } from './findBlocker';

test.each([
  [false, false, undefined],
  [true, false, 'BLOCKER_PHOTO_TIME'],
  [false, true, 'BLOCKER_PHOTO_ADDRESS'],
  [true, true, 'BLOCKER_PHOTO_TIME_ADDRESS'],
])('an order that lacks a time: %s, and an address: %s, is held back by %s', (time, address, blocker) => {
  expect(findBlocker(time, address)).toBe(blocker);
});
