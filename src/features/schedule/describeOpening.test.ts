import type { RootState } from '@/store/types';

import { describeOpening } from './describeOpening';

const SHOP = { selfBan: false, ban: false, canUnban: false, onModeration: false, days: [0] };

function describe({ onModeration, days, ...ban }: typeof SHOP) {
  const timetable = { periods: [{ days, times: [{ from: 540, to: 1260 }] }] };
  return describeOpening({
    shop: { ban, moderation: { onModeration } },
    schedule: { timetable },
  } as unknown as RootState);
}

test.each<[string, Partial<typeof SHOP>, ReturnType<typeof describeOpening>]>([
  ['open as usual', {}, 'open'],
  ['hidden by itself, which it can end', { selfBan: true, ban: true, canUnban: true }, 'hidden'],
  ['hidden, also before the marketplace counts it as banned', { selfBan: true }, 'hidden'],
  ['banned by the marketplace', { ban: true }, 'locked'],
  ['banned, but free to open again', { ban: true, canUnban: true }, 'open'],
  ['being looked at', { onModeration: true, selfBan: true }, 'locked'],
  ['without a day in its week', { days: [] }, 'locked'],
])('a shop that is %s', (_name, change, expected) => {
  expect(describe({ ...SHOP, ...change })).toBe(expected);
});
