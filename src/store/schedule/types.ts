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

export const weekAnswer = record({
  schedule: needed((raw) => {
    const periods = week(raw);
    return periods && periods.sort((a, b) => a.days[0] - b.days[0]);
  }),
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

export const exclusionsAnswer = record({
  excludes: wholeOrNone(exclusion),
  /** The shop's own date. */
  today_date: text,
});
