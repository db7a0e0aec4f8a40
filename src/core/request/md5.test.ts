import { createHash } from 'node:crypto';

import { md5 } from '@/core/request/md5';

test.each(['', 'a', 'Привет, 🌷', 'x'.repeat(55), 'x'.repeat(56), 'x'.repeat(64), 'long '.repeat(1000)])(
  'the digest of %p is everybody else’s',
  (text) => {
    expect(md5(text)).toBe(createHash('md5').update(text).digest('hex'));
  },
);
