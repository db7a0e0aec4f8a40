import {
  anything,
  dictionary,
  flag,
  id,
  integer,
  into,
  list,
  needed,
  or,
  record,
  text,
  type Content,
  type Reader,
} from '@/core/answers/readers';
import { dayjs } from '@/core/time/dayjs';

/** The days of the week as the server names them; 0 is Monday. */
export const dayIndex = {
  monday: 0,
  tuesday: 1,
  wednesday: 2,
  thursday: 3,
  friday: 4,
  saturday: 5,
  sunday: 6,
};
export type DayKey = keyof typeof dayIndex;

/** A list that is absent or whole. Hours without a part that can't be read would be taken for others, and saved so. */
const wholeOrNone = <T>(read: Reader<T>) => {
  const readAll = list(read);
  return needed<T[] | null>((raw) => {
    if (!raw) return null;
    const all = readAll(raw);
    return all?.length === Object.keys(raw).length ? all : undefined;
  });
};

/** A list that an answer names, empty however that is written. */
const named = <T>(read: Reader<T[] | null>) =>
  needed<T[]>((raw) => {
    const all = raw === undefined ? undefined : read(raw);
    return all === null ? [] : all;
  });

/** Null where an answer doesn't name it: it stays as it was then. */
const orAbsent = <T>(read: Reader<T>) => needed<T | null>((raw) => (raw === undefined ? null : read(raw)));

const timeRange = record({ from: needed(integer), to: needed(integer) });
/** Minutes from the start of the day; an end after midnight is above 1440. */
export type TimeRange = Content<typeof timeRange>;

const hours = wholeOrNone(timeRange);

/** Days of the week that keep the same hours; 0 is Monday. */
export interface SchedulePeriod {
  days: number[];
  times: TimeRange[];
}

/** The server has a record a period, with the same hours under each of its days. */
const period = into(dictionary(anything), (hoursByDay): SchedulePeriod | undefined => {
  const days = Object.keys(hoursByDay).map((name) => dayIndex[name as DayKey]);
  const times = hours(Object.values(hoursByDay)[0]);
  return times && days.every((day) => day !== undefined) ? { days, times } : undefined;
});

const week = wholeOrNone(period);

const schedule = named(into(week, (periods) => periods && periods.sort((a, b) => a.days[0] - b.days[0])));

/** The answer to a changed week. Without the week it is as good as none, and the week is read anew. */
export const changedWeek = record({ schedule });

export const weekAnswer = record({
  schedule: orAbsent(schedule),
  isAppliedTomorrow: or(flag, false),
  isAppliedMidnight: or(flag, false),
});

const day = into(text, (date) => (dayjs(date).isValid() ? date : undefined));

const exclusion = record({
  id: or(id, ''),
  name: or(text, ''),
  /** YYYY-MM-DD, like the last day; both belong to it. */
  date_from: needed(day),
  date_to: needed(day),
  /** Null when the shop is closed, however that is written. */
  time: needed((raw) => {
    const times = hours(raw);
    return times?.length === 0 ? null : times;
  }),
  /** Stands for today's day of an exclusion that has begun. */
  is_today: flag,
});
/** Days on which the shop keeps other hours, or none. */
export type ScheduleExclusion = Content<typeof exclusion>;

const excludes = named(wholeOrNone(exclusion));

/** The answer to a changed exception. Without the exceptions it is as good as none, too. */
export const changedExclusions = record({ excludes });

export const exclusionsAnswer = record({
  excludes: orAbsent(excludes),
  /** The shop's own date. */
  today_date: text,
});
