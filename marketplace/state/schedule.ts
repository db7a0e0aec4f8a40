import { midnight, toServerTime } from '../clock';
import { keep } from '../keep';
import { isDemoShop } from './shops';

/** Minutes from the start of the day; above 1440 in the night after it. */
type Range = { from: number; to: number };

type Exclusion = { id: number; name: string; date_from: string; date_to: string; time?: Range[] };

type Schedule = {
  /** A record a group of days, with the same hours under each day's name. */
  week: Record<string, Range[]>[];
  /** The week has been changed today and holds from tomorrow. */
  isChanged: boolean;
  exclusions: Exclusion[];
};

const HOUR = 60;

const range = (from: number, to: number): Range => ({ from: from * HOUR, to: to * HOUR });

/** The day so many days from now, as the shop's calendar has it. */
export const dayFromNow = (days: number) => toServerTime(midnight(days)).slice(0, 10);

const sameHours = (days: string[], hours: Range[]) => Object.fromEntries(days.map((day) => [day, hours]));

const createDemoSchedule = (): Schedule => ({
  week: [
    sameHours(['monday', 'tuesday', 'wednesday', 'thursday'], [range(9, 14), range(16.5, 20.5)]),
    sameHours(['friday', 'saturday'], [range(9, 22)]),
    sameHours(['sunday'], [range(10, 15)]),
  ],
  isChanged: false,
  exclusions: [
    {
      id: 31,
      name: 'The cold store is being repaired',
      date_from: dayFromNow(-1),
      date_to: dayFromNow(2),
      time: [range(12, 18)],
    },
    { id: 34, name: 'Town festival', date_from: dayFromNow(9), date_to: dayFromNow(9) },
    {
      id: 35,
      name: 'The night before Mother’s Day',
      date_from: dayFromNow(20),
      date_to: dayFromNow(21),
      time: [range(0, 24)],
    },
    { id: 36, name: 'Summer holidays', date_from: dayFromNow(48), date_to: dayFromNow(62) },
  ],
});

const schedules = keep((): Record<number, Schedule> => ({}));

export const scheduleOf = (shopId: number): Schedule =>
  (schedules[shopId] ??= isDemoShop(shopId)
    ? createDemoSchedule()
    : { week: [], isChanged: false, exclusions: [] });
