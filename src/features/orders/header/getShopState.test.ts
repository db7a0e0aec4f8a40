import type { RootState } from '@/store/types';

import { getShopState } from './getShopState';

test.each([
  ['open', {}, false, 'is_open'],
  ['hidden by itself, which also counts as banned', { selfBan: true, ban: true }, false, 'is_closed'],
  ['hidden by the marketplace', { ban: true }, false, 'banned'],
  ['being looked at', { ban: true }, true, 'on_moderation'],
])('a shop that is %s', (_name, ban, onModeration, expected) => {
  const shop = { ban: { selfBan: false, ban: false, ...ban }, moderation: { onModeration } };
  expect(getShopState({ shop } as unknown as RootState)).toBe(expected);
});
