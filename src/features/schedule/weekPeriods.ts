import { formatPeriodsToDays, SCHEDULE_VALUE_DAY_END } from '@/store/schedule/scheduleUtils';
import type { SchedulePeriod, TimeRange } from '@/store/schedule/types';

import {
  clearMorning,
  findNewRange,
  FULL_DAY,
  isEarly,
  isFullDay,
  listTimes,
  moveEdge,
  USUAL_HOURS,
  type Edge,
  type Neighbours,
} from './timeRanges';

type Week = SchedulePeriod[];

const DAYS = 7;
const before = (day: number) => (day + DAYS - 1) % DAYS;
const after = (day: number) => (day + 1) % DAYS;

const replace = (week: Week, at: number, change: Partial<SchedulePeriod>): Week =>
  week.map((period, index) => (index === at ? { ...period, ...change } : period));

const lastEnd = (times: TimeRange[]) => Math.max(...times.map(({ to }) => to));

/** What the days around those of a period leave free, as they are opened by other periods. */
function findNeighbours(week: Week, at: number): Neighbours | undefined {
  const { days } = week[at];
  if (week.length < 2 || days.length === 0) return undefined;
  const byDay = formatPeriodsToDays(week);
  const outside = (step: (day: number) => number) =>
    days.map(step).filter((day) => !days.includes(day) && byDay[day]);
  return {
    nights: outside(before)
      .map((day) => lastEnd(byDay[day]!) - SCHEDULE_VALUE_DAY_END)
      .filter((night) => night > 0),
    openings: outside(after)
      .map((day) => byDay[day]![0])
      .filter(isEarly)
      .map(({ from }) => from),
  };
}

export const listPeriodTimes = (week: Week, at: number, range: number, edge: Edge) =>
  listTimes(week[at].times, range, edge, findNeighbours(week, at));

/** The range that could be added to a period, if one fits. */
export const findPeriodRange = (week: Week, at: number): TimeRange | undefined =>
  week[at].days.length > 0 ? findNewRange(week[at].times, findNeighbours(week, at)) : undefined;

export function addRange(week: Week, at: number): Week {
  const range = findPeriodRange(week, at);
  return range ? replace(week, at, { times: [...week[at].times, range] }) : week;
}

export const removeRange = (week: Week, at: number, range: number): Week =>
  replace(week, at, { times: week[at].times.filter((_, index) => index !== range) });

export const chooseTime = (week: Week, at: number, range: number, edge: Edge, value: number): Week =>
  replace(week, at, { times: moveEdge(week[at].times, range, edge, value) });

const cutNight = (times: TimeRange[]): TimeRange[] =>
  times.map((range, index) =>
    index === times.length - 1 && range.to > SCHEDULE_VALUE_DAY_END
      ? { ...range, to: SCHEDULE_VALUE_DAY_END }
      : range,
  );

/** Open around the clock leaves no room for the nights of the days before. */
const cutNightsBefore = (week: Week, at: number): Week =>
  week.map((period, index) =>
    index !== at && week[at].days.some((day) => period.days.includes(before(day)))
      ? { ...period, times: cutNight(period.times) }
      : period,
  );

export function toggleFullDay(week: Week, at: number): Week {
  if (isFullDay(week[at].times)) return replace(week, at, { times: [USUAL_HOURS] });
  return cutNightsBefore(replace(week, at, { times: [FULL_DAY] }), at);
}

const nightOf = (times: TimeRange[]) => (times.at(-1)?.to ?? 0) - SCHEDULE_VALUE_DAY_END;

/** The nights and mornings of neighbouring days give way to each other once a period has a further day. */
function clearNeighbours(week: Week, at: number): Week {
  const { days, times } = week[at];
  if (week.length < 2 || days.length < 2) return week;
  if (isFullDay(times)) return cutNightsBefore(week, at);

  const findOther = (day: number) =>
    days.includes(day)
      ? -1
      : week.findIndex((period) => period.days.includes(day) && !isFullDay(period.times));

  let own = times;
  for (const day of days) {
    const other = findOther(before(day));
    const night = other < 0 ? 0 : nightOf(week[other].times);
    if (night > own[0].from) own = clearMorning(own, night);
  }
  const cleared = replace(week, at, { times: own });
  const night = nightOf(own);
  if (night <= 0) return cleared;
  const others = new Set(days.map((day) => findOther(after(day))).filter((other) => other >= 0));
  return cleared.map((period, index) =>
    others.has(index) && period.times[0].from < night
      ? { ...period, times: clearMorning(period.times, night) }
      : period,
  );
}

export function pressDay(week: Week, at: number, day: number): Week {
  const { days } = week[at];
  if (!days.includes(day)) return clearNeighbours(replace(week, at, { days: [...days, day] }), at);
  const left = days.filter((other) => other !== day);
  return replace(week, at, { days: left, ...(left.length === 0 && { times: [USUAL_HOURS] }) });
}

const countDays = (week: Week) => week.reduce((sum, { days }) => sum + days.length, 0);

export const hasDays = (week: Week) => countDays(week) > 0;

/** Another group of days makes sense while days are free and no group is still empty. */
export const canAddPeriod = (week: Week) =>
  countDays(week) < DAYS && week.every(({ days }) => days.length > 0);

export const addPeriod = (week: Week): Week => [...week, { days: [], times: [USUAL_HOURS] }];

export const removePeriod = (week: Week, at: number): Week => week.filter((_, index) => index !== at);

/** The day belongs to another group. */
export const isTaken = (week: Week, at: number, day: number) =>
  week.some((period, index) => index !== at && period.days.includes(day));
