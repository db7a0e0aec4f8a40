import { findVideoFault } from './findVideoFault';

const LIMIT = 104_857_600;

test.each([
  ['video/mp4', LIMIT - 1, undefined],
  ['VIDEO/3GPP', 1, undefined],
  ['video/mp4', LIMIT, 'size'],
  ['video/webm', LIMIT, 'size'],
  ['video/webm', 1, 'format'],
  ['', 1, 'format'],
])('"%s" of %i bytes: %s', (mime, size, expected) => {
  expect(findVideoFault({ mime, size })).toBe(expected);
});
