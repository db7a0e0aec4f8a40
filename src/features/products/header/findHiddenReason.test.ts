import type { RootState } from '@/store/types';

import { findHiddenReason } from './findHiddenReason';

const KNOWN = { wasModerationFetched: true };

test.each<[string, object, object, ReturnType<typeof findHiddenReason>]>([
  ['that is open', {}, KNOWN, undefined],
  ['that has closed itself', { selfBan: true }, KNOWN, 'self'],
  ['that is hidden', { ban: true }, KNOWN, 'banned'],
  ['that has closed itself and is hidden', { selfBan: true, ban: true }, KNOWN, 'self'],
  ['that is looked at anew', { ban: true }, { isModerationFetching: true }, 'banned'],
  ['that the marketplace still looks at', { ban: true }, { ...KNOWN, onModeration: true }, undefined],
  ['of which nothing is known yet', { ban: true }, {}, undefined],
])('why nobody sees the products of a shop %s', (_name, ban, moderation, reason) =>
  expect(findHiddenReason({ shop: { ban, moderation } } as RootState)).toBe(reason),
);
