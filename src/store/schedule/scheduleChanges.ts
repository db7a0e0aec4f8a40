import { isDeepEqual } from '@/core/store/isDeepEqual';
import { defineChange } from '@/store/changes/defineChange';
import * as scheduleActions from '@/store/schedule/scheduleActions';
import type { SentExclusion } from '@/store/schedule/scheduleActions';
import { formatDaysToPeriods, formatPeriodsToDays, type RangesByDay } from '@/store/schedule/scheduleUtils';
import { isScheduleExclusionsFetching, isScheduleFetching } from '@/store/schedule/selectors';
import type { ScheduleExclusion, SchedulePeriod } from '@/store/schedule/types';
import { forget } from '@/store/unfinished/unfinishedWork';

/** What is being typed into the week. */
export const WEEK_WORK = 'week';

/** The days whose hours were changed. */
export const listChangedDays = (stored: SchedulePeriod[], edited: SchedulePeriod[]): RangesByDay => {
  const before = formatPeriodsToDays(stored);
  const changed = Object.entries(formatPeriodsToDays(edited)).filter(
    ([day, hours]) => !isDeepEqual(hours, before[Number(day)]),
  );
  return Object.fromEntries(changed);
};

/** The week is sent whole: the days that nobody touched go out as a colleague may have left them. */
export const weekChange = defineChange({
  name: 'opening hours',
  read: scheduleActions.fetch,
  isBeingRead: isScheduleFetching,
  record: ({ schedule }) => schedule && formatPeriodsToDays(schedule),
  wish: (days: RangesByDay) => days,
  send: (_days, week) => scheduleActions.update(formatDaysToPeriods(week)),
  after:
    ({ status }) =>
    (dispatch) =>
      void (status === 'done' && dispatch(forget(WEEK_WORK))),
});

const exclusions = { read: scheduleActions.fetchExclusion, isBeingRead: isScheduleExclusionsFetching };

/** An exception is known by its id, one that is being added by none. */
export const nameExclusion = (id: ScheduleExclusion['id'] = '') => `exclusion/${id}`;

/** No two exceptions hold on the same day. */
const isSame = (held: ScheduleExclusion, sent: SentExclusion) =>
  held.date_from === sent.date_from &&
  held.date_to === sent.date_to &&
  held.name.trim() === sent.name.trim() &&
  isDeepEqual(held.time ?? [], sent.time ?? []);

/** A new exception, or the change of the one whose id is named. */
export const exclusionEntry = defineChange({
  name: 'exception',
  send: (sent: SentExclusion) =>
    sent.id ? scheduleActions.editExclusion(sent) : scheduleActions.addExclusion(sent),
  mark: (sent) => sent,
  about: ({ id }) => nameExclusion(id),
  find: ({ excludes }, sent) => excludes && excludes.some((held) => isSame(held, sent)),
  // The form of a new one would offer it once more.
  isKept: true,
  after:
    ({ status }, { id }) =>
    (dispatch) =>
      void (status === 'done' && dispatch(forget(nameExclusion(id)))),
  ...exclusions,
});

export const exclusionDeletion = defineChange({
  name: 'exception deletion',
  send: scheduleActions.deleteExclusion,
  mark: (id: ScheduleExclusion['id']) => id,
  about: (id) => id,
  // Today's part of one that has begun stays.
  find: ({ excludes }, id) => excludes && !excludes.some((held) => held.id === id && !held.is_today),
  ...exclusions,
});
