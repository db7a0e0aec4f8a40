import { dayjs, type Dayjs } from '@/core/time/dayjs';
import { t } from '@/core/texts/i18n';
import { isDeepEqual } from '@/core/store/isDeepEqual';
import { twoDigits } from '@/core/time/time';
import type { DayKey, ScheduleExclusion, SchedulePeriod, TimeRange } from '@/store/schedule/types';

export const SCHEDULE_TIME_PERIOD = 30;
export const SCHEDULE_VALUE_DAY_END = 24 * 60;
/** A working day may end at six in the next morning. */
export const SCHEDULE_MAX_DAY_END = 30 * 60;
export const SCHEDULE_PREV_MAX_DAY_END = SCHEDULE_MAX_DAY_END - SCHEDULE_VALUE_DAY_END;

export const days: { index: number; key: DayKey; label: string }[] = [
  { index: 0, key: 'monday', label: t('week.mo') },
  { index: 1, key: 'tuesday', label: t('week.tu') },
  { index: 2, key: 'wednesday', label: t('week.we') },
  { index: 3, key: 'thursday', label: t('week.th') },
  { index: 4, key: 'friday', label: t('week.fr') },
  { index: 5, key: 'saturday', label: t('week.sa') },
  { index: 6, key: 'sunday', label: t('week.su') },
];

const LAST_START_SLOT = SCHEDULE_VALUE_DAY_END / SCHEDULE_TIME_PERIOD - 1;
const LAST_END_SLOT = SCHEDULE_MAX_DAY_END / SCHEDULE_TIME_PERIOD;

export interface TimeVariant {
  time: number;
  minutes: number;
  value: number;
  index: number;
  label: string;
}

const clock = (hours: number, minutes: number) => `${twoDigits(hours)}:${twoDigits(minutes)}`;

/** The times that an editor offers for the start ("from") or the end ("to") of a range. */
export function generateTimeVariants({
  fromValue = 0,
  toValue = -1,
  mode,
}: {
  fromValue?: number;
  toValue?: number;
  mode?: 'from' | 'to';
}): TimeVariant[] {
  if (!mode) return [];
  const first = Math.trunc(fromValue / SCHEDULE_TIME_PERIOD);
  const last = mode === 'from' ? LAST_START_SLOT : LAST_END_SLOT;
  return Array.from({ length: Math.max(0, last - first + 1) }, (_, at) => {
    const index = first + at;
    const time = Math.trunc(index / 2) % 24;
    const minutes = (index % 2) * SCHEDULE_TIME_PERIOD;
    return { time, minutes, value: index * SCHEDULE_TIME_PERIOD, index, label: clock(time, minutes) };
  }).filter(({ value }) => toValue === -1 || value <= toValue);
}

export function getTimeStringByValue(value: number): string {
  const ofDay = value >= SCHEDULE_VALUE_DAY_END ? value - SCHEDULE_VALUE_DAY_END : value;
  return clock(Math.trunc(ofDay / 60), ofDay % 60);
}

const isAroundTheClock = (from: number, to: number) => from === 0 && to === SCHEDULE_VALUE_DAY_END;

export const getPeriodByValues = (from: number, to: number): string =>
  isAroundTheClock(from, to)
    ? t('settings.timetable.common.around_the_clock')
    : `${getTimeStringByValue(from)}–${getTimeStringByValue(to)}`;

/** The hours of one day. */
export const formatExclusionTime = (ranges?: TimeRange[] | null): string =>
  ranges?.map(({ from, to }) => getPeriodByValues(from, to)).join(', ') ||
  t('settings.timetable.common.closed');

export type RangesByDay = Record<number, TimeRange[] | null>;

/** Each day's hours from every period that holds the day, the earliest first; null for a closed day. */
export function formatPeriodsToDays(periods: SchedulePeriod[]): RangesByDay {
  return Object.fromEntries(
    days.map(({ index }) => {
      const ranges = periods.filter((period) => period.days.includes(index)).flatMap(({ times }) => times);
      return [index, ranges.length > 0 ? ranges.sort((a, b) => a.from - b.from) : null];
    }),
  );
}

/** The open days, those with the same hours together. */
export function formatDaysToPeriods(rangesByDay: RangesByDay): SchedulePeriod[] {
  const periods: SchedulePeriod[] = [];
  for (const { index } of days) {
    const times = rangesByDay[index];
    if (!times) continue;
    const same = periods.find((period) => isDeepEqual(period.times, times));
    if (same) same.days.push(index);
    else periods.push({ days: [index], times });
  }
  return periods;
}

/** The week in a few rows: neighbouring days with the same hours share one. */
export function getPreviewTimetableByDays(rangesByDay: RangesByDay): { days: string; time: string }[] {
  const groups: { first: string; last: string; time: string }[] = [];
  for (const { index, label } of days) {
    const time = formatExclusionTime(rangesByDay[index]);
    const group = groups.at(-1);
    if (group?.time === time) group.last = label;
    else groups.push({ first: label, last: label, time });
  }
  return groups.map(({ first, last, time }) => ({
    days: first === last ? first : `${first} – ${last}`,
    time,
  }));
}

/** The week as the server has it. */
export const convertToBESchedule = (periods: SchedulePeriod[]): Record<string, TimeRange[]>[] =>
  periods
    .filter((period) => period.days.length > 0)
    .map((period) => Object.fromEntries(period.days.map((index) => [days[index].key, period.times])));

export type DateLike = string | number | Date | Dayjs;

export function formatExclusionDatePreview(date: DateLike): string {
  const day = dayjs(date);
  return day.format(day.isSame(dayjs(), 'year') ? 'D MMMM dd' : 'D MMMM YYYY dd');
}

/** When an exclusion holds and what the hours are then. */
export function getExclusionTimePeriodPreview(
  { from, to }: { from: DateLike; to: DateLike },
  ranges?: TimeRange[] | null,
  isSingleDay = false,
): string {
  const first = formatExclusionDatePreview(from);
  const last = formatExclusionDatePreview(to);
  const time = formatExclusionTime(ranges);
  return isSingleDay || first === last ? `${first} – ${time}` : `${first} – ${last} — ${time}`;
}

type DateSpan = Pick<ScheduleExclusion, 'date_from' | 'date_to'>;

/** Days in this form compare as texts. */
const toDay = (date: DateLike) => dayjs(date).format('YYYY-MM-DD');

/** Whether the days from the first to the last one keep clear of every exclusion. */
export function isExclusionRangeValid(start: DateLike, end: DateLike, exclusions: DateSpan[]): boolean {
  const first = toDay(start);
  const last = toDay(end);
  return !exclusions.some((exclusion) => first <= exclusion.date_to && last >= exclusion.date_from);
}

export const isDateInExclusionRange = (date: DateLike, exclusions: DateSpan[]): boolean =>
  !isExclusionRangeValid(date, date, exclusions);
