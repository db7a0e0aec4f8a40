import type { ScheduleExclusion } from '@/store/schedule/types';

import { findChange, findEarliestDay, isExclusionComplete, keepClear, listOthers } from './exclusionRules';

describe('an exception begins tomorrow at the earliest', () => {
  beforeEach(() => jest.useFakeTimers({ now: new Date(2026, 4, 10, 23, 59) }));
  afterEach(() => jest.useRealTimers());

  test.each([
    ['2026-05-11', '2026-05-12'],
    ['2026-12-31', '2027-01-01'],
    ['', '2026-05-11'],
  ])('where the shop has %j, on %s', (today, earliest) => expect(findEarliestDay(today)).toBe(earliest));
});

test.each([
  ['2026-05-01', '2026-05-04', true],
  ['2026-05-01', '2026-05-05', false],
  ['2026-05-04', undefined, true],
  ['2026-05-07', undefined, false],
  ['2026-05-08', undefined, true],
])('beside one from the 5th to the 7th, %s to %s can be chosen: %s', (from, to, isFree) => {
  const festival = { date_from: '2026-05-05', date_to: '2026-05-07' } as ScheduleExclusion;
  expect(keepClear(from, to, [festival])).toEqual(isFree ? { from, to } : {});
});

test('an exception can be moved within its own days, but not onto those of another', () => {
  const exclusions = [
    { id: 3, date_from: '2026-05-05', date_to: '2026-05-07' },
    { id: 7, date_from: '2026-05-09', date_to: '2026-05-09' },
  ] as ScheduleExclusion[];
  const others = listOthers(exclusions, 3);
  expect(keepClear('2026-05-06', '2026-05-08', others)).toEqual({ from: '2026-05-06', to: '2026-05-08' });
  expect(keepClear('2026-05-06', '2026-05-09', others)).toEqual({});
  expect(keepClear('2026-05-06', undefined, listOthers(exclusions))).toEqual({});
});

test.each([
  ['Festival', '2026-05-05', true],
  ['  ', '2026-05-05', false],
  ['Festival', undefined, false],
])('an exception for %j on %s can be saved: %s', (reason, from, isComplete) =>
  expect(isExclusionComplete(reason, { from })).toBe(isComplete),
);

test('one that has begun keeps today, and its rest can only be deleted', () => {
  const list = [{ id: 3 }, { id: 7, is_today: true }, { id: 7 }, { id: 8 }] as ScheduleExclusion[];
  expect(list.map((_, at) => findChange(list, at))).toEqual(['edit', undefined, 'deletion', 'edit']);
});
