import {
  generateTimeVariants,
  SCHEDULE_PREV_MAX_DAY_END,
  SCHEDULE_TIME_PERIOD,
  SCHEDULE_VALUE_DAY_END,
  type TimeVariant,
} from '@/store/schedule/scheduleUtils';
import type { TimeRange } from '@/store/schedule/types';

export type Edge = 'from' | 'to';

const STEP = SCHEDULE_TIME_PERIOD;
const DAY = SCHEDULE_VALUE_DAY_END;
const LAST_START = DAY - STEP;
/** From the first start to the last end: the same hours on the next day never overlap. */
const LONGEST_SPAN = DAY - STEP;
const MOST_RANGES = 5;
/** Slots of a new range, where there is room: four hours. */
const NEW_RANGE_SLOTS = 8;

export const USUAL_HOURS: TimeRange = { from: 540, to: 1260 };
export const FULL_DAY: TimeRange = { from: 0, to: DAY };

export const isFullDay = ([first]: TimeRange[]) => first?.from === FULL_DAY.from && first.to === FULL_DAY.to;

/** What the days beside those of a list of ranges leave free. */
export interface Neighbours {
  /** Minutes of the morning that the nights before take, in the order of the days. */
  nights: number[];
  /** Early openings of the days after. */
  openings: number[];
}

const toOptions = (mode: Edge, [from, to]: [number, number]) =>
  generateTimeVariants({ fromValue: Math.max(0, from), toValue: to, mode });

/**
 * The times that a range's start or end may have. A range beyond the last one is a new one. Neighbours count for the
 * edges of a day, not between two of its ranges.
 */
export function listTimes(
  times: TimeRange[],
  at: number,
  mode: Edge,
  neighbours?: Neighbours,
): TimeVariant[] {
  const own = times[at];
  const before = times[at - 1];
  const after = times[at + 1];
  const dayStart = times[0]?.from ?? 0;
  if (!own && !before) return [];

  if (mode === 'from') {
    let first = before ? before.to + STEP : 0;
    if (!before) for (const night of neighbours?.nights ?? []) first = Math.max(first, night);
    const isSpanHeld = before || neighbours;
    const last = after ? after.from - 2 * STEP : isSpanHeld ? dayStart + LONGEST_SPAN - STEP : LAST_START;
    return toOptions(mode, [first, Math.min(LAST_START, last)]);
  }

  let first = own ? own.from + STEP : before.to + 2 * STEP;
  if (!before) for (const night of neighbours?.nights ?? []) if (night > first) first = night + STEP;
  let last = Math.min(dayStart + LONGEST_SPAN, after ? after.from - STEP : Infinity);
  if (!after) for (const opening of neighbours?.openings ?? []) last = Math.min(last, opening + DAY);
  return toOptions(mode, [first, last]);
}

/** The next range that fits behind the others, if any does. */
export function findNewRange(times: TimeRange[], neighbours?: Neighbours): TimeRange | undefined {
  if (times.length >= MOST_RANGES) return undefined;
  const [start] = listTimes(times, times.length, 'from', neighbours);
  const ends = listTimes(times, times.length, 'to', neighbours);
  if (!start || ends.length === 0) return undefined;
  const end = ends[Math.min(NEW_RANGE_SLOTS, ends.length) - 1].value;
  return { from: start.value, to: Math.min(times[0].from + LONGEST_SPAN, end) };
}

/** The ranges after one edge has moved; the others give way where they have to. */
export function moveEdge(times: TimeRange[], at: number, mode: Edge, value: number): TimeRange[] {
  const moved = { ...times[at], [mode]: value };
  if (moved.from >= moved.to) {
    if (mode === 'from') moved.to = moved.from + STEP;
    else moved.from = moved.to - STEP;
  }
  const next = times.map((range, index) => (index === at ? moved : range));
  const last = next[next.length - 1];
  const isFirstStart = at === 0 && mode === 'from';
  if (!isFirstStart || last.to - next[0].from < DAY) return next;

  // The last range would run into the same hours of the next day.
  const to = next[0].from + LONGEST_SPAN;
  const others = next.slice(0, -1);
  if (to - last.from > STEP) return [...others, { ...last, to }];
  const previous = others[others.length - 1];
  return previous && last.from - previous.to > STEP ? [...others, { from: previous.to + STEP, to }] : others;
}

/** Moves ranges out of the morning that a night before them takes. */
export function clearMorning(times: TimeRange[], night: number): TimeRange[] {
  return times.flatMap((range, index) => {
    if (range.from >= night) return [range];
    const hasNext = index < times.length - 1;
    if (range.to <= night && hasNext) return [];
    return [{ from: night, to: Math.max(range.to, night + STEP) }];
  });
}

export const isEarly = ({ from }: TimeRange) => from <= SCHEDULE_PREV_MAX_DAY_END;
