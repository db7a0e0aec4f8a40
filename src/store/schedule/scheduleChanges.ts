import { isDeepEqual } from '@/core/store/isDeepEqual';
import { defineChange } from '@/store/changes/defineChange';
import * as scheduleActions from '@/store/schedule/scheduleActions';
import type { SentExclusion } from '@/store/schedule/scheduleActions';
import { formatPeriodsToDays } from '@/store/schedule/scheduleUtils';
import { isScheduleExclusionsFetching, isScheduleFetching } from '@/store/schedule/selectors';
import type { ScheduleExclusion, SchedulePeriod } from '@/store/schedule/types';
import { forget } from '@/store/unfinished/unfinishedWork';

/** What is being typed into the week. */
export const WEEK_WORK = 'week';

export const weekChange = defineChange({
  name: 'opening hours',
  send: scheduleActions.update,
  mark: (periods: SchedulePeriod[]) => periods,
  read: scheduleActions.fetch,
  isBeingRead: isScheduleFetching,
  find: ({ schedule }, periods) =>
    schedule && isDeepEqual(formatPeriodsToDays(schedule), formatPeriodsToDays(periods)),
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
