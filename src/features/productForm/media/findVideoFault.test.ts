import { findVideoFault } from './findVideoFault';

test.each([
  ['video/mp4', 104_857_599, undefined],
  ['VIDEO/3GPP', 1, undefined],
  ['video/mp4', 104_857_600, 'product.video_error_desc_size'],
  ['video/quicktime', 1, 'product.video_error_desc_format'],
  ['', 1, 'product.video_error_desc_format'],
  ['video/quicktime', 104_857_600, 'product.video_error_desc_size'],
])('a video of type %s and %d bytes', (mime, size, fault) => {
  expect(findVideoFault({ mime, size })).toBe(fault);
});
