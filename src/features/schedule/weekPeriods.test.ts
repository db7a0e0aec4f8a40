import type { SchedulePeriod } from '@/store/schedule/types';

import * as week from './weekPeriods';

const period = (days: number[], ...times: [number, number][]): SchedulePeriod => ({
  days,
  times: times.map(([from, to]) => ({ from, to })),
});
const hours = (periods: SchedulePeriod[], at = 0) => periods[at].times.map(({ from, to }) => [from, to]);
const offer = (periods: SchedulePeriod[], edge: 'from' | 'to', at = 0, range = 0) => {
  const times = week.listPeriodTimes(periods, at, range, edge);
  return [times[0]?.value, times.at(-1)?.value];
};
const USUAL: [number, number] = [540, 1260];

test('one group of days may open at any time, and close until six in the next morning', () => {
  const only = [period([0, 1, 2, 3, 4], USUAL)];
  expect([offer(only, 'from'), offer(only, 'to')]).toEqual([
    [0, 1410],
    [570, 1800],
  ]);
  const two = week.addRange(only, 0);
  expect(hours(two)).toEqual([USUAL, [1290, 1530]]);
  expect(week.findPeriodRange(two, 0)).toBeUndefined();
  expect(hours(week.removeRange(two, 0, 0))).toEqual([[1290, 1530]]);
});

test.each<[string, SchedulePeriod[], 'from' | 'to', number, (number | undefined)[]]>([
  ['a night before', [period([0], [1200, 1560]), period([1], USUAL)], 'from', 1, [120, 1410]],
  ['an early opening after', [period([0], [1200, 1500]), period([1], [180, 900])], 'to', 0, [1230, 1620]],
  [
    'two nights, whichever day came first',
    [period([0], [1200, 1560]), period([2], [1200, 1500]), period([3, 1], USUAL)],
    'from',
    2,
    [120, 1410],
  ],
  ['a start at midnight among others', [period([0], [0, 900]), period([3], USUAL)], 'from', 0, [0, 1380]],
])('%s limits the hours', (_, periods, edge, at, expected) => {
  expect(offer(periods, edge, at)).toEqual(expected);
});

test('an earlier start takes from the last hours what would run into the next day', () => {
  const late = [period([0], USUAL, [1380, 1800])];
  expect(hours(week.chooseTime(late, 0, 0, 'from', 360))).toEqual([
    [360, 1260],
    [1380, 1770],
  ]);
  expect(hours(week.chooseTime([period([0], USUAL)], 0, 0, 'from', 1260))).toEqual([[1260, 1290]]);
  expect(hours(week.chooseTime([period([0], USUAL)], 0, 0, 'to', 540))).toEqual([[510, 540]]);
});

test('around the clock ends the nights of the days before, and goes back to the usual hours', () => {
  const two = [period([0], [1200, 1560]), period([1], USUAL)];
  const full = week.toggleFullDay(two, 1);
  expect([hours(full, 0), hours(full, 1)]).toEqual([[[1200, 1440]], [[0, 1440]]]);
  expect(week.findPeriodRange(full, 1)).toBeUndefined();
  expect(hours(week.toggleFullDay(full, 1), 1)).toEqual([USUAL]);
});

test.each<[string, [number, number][], [number, number][]]>([
  ['an early range that is followed by another goes', [[60, 120], USUAL], [USUAL]],
  ['a lone early range moves behind the night', [[60, 120]], [[240, 270]]],
])('a further day with a long night: %s', (_, wednesday, expected) => {
  const before = [period([0], [1200, 1680]), period([2], ...wednesday)];
  expect(hours(week.pressDay(before, 0, 1), 1)).toEqual(expected);
});

test('a group without its last day starts anew, and a new one waits until every group has a day', () => {
  const empty = week.pressDay([period([0], [60, 120])], 0, 0);
  expect(empty).toEqual([period([], USUAL)]);
  expect([week.canAddPeriod(empty), week.hasDays(empty), week.canAddPeriod([])]).toEqual([
    false,
    false,
    true,
  ]);
});

test('a further day moves early hours out of the night before it', () => {
  const late = [period([0], [1200, 1560]), period([3], [60, 900])];
  expect(hours(week.pressDay(late, 1, 1), 1)).toEqual([[120, 900]]);
  expect(hours(week.pressDay(late, 1, 5), 1)).toEqual([[60, 900]]);
});

test('a day belongs to one group, and a full week has no room for another', () => {
  const six = [period([0, 1, 2], USUAL), period([3, 4, 5], USUAL)];
  expect([2, 3, 6].map((day) => week.isTaken(six, 0, day))).toEqual([false, true, false]);
  expect(week.canAddPeriod(six)).toBe(true);
  expect(week.canAddPeriod(week.pressDay(six, 0, 6))).toBe(false);
});
