import { isDeepEqual } from '@/core/store/isDeepEqual';
import { defineChange } from '@/store/changes/defineChange';
import { holds } from '@/store/changes/holds';
import * as scheduleActions from '@/store/schedule/scheduleActions';
import { formatDaysToPeriods, formatPeriodsToDays } from '@/store/schedule/scheduleUtils';
import {
  getScheduleExclusionItem,
  getScheduleExclusions,
  getSchedulePeriods,
  isScheduleExclusionsFetching,
  isScheduleFetching,
} from '@/store/schedule/selectors';
import type { ScheduleExclusion, TimeRange } from '@/store/schedule/types';
import { defineForm } from '@/store/unfinished/defineForm';

/** The opening hours of the week, day by day: two colleagues may change different ones. */
export const weekForm = defineForm({
  name: 'opening hours',
  read: scheduleActions.fetch,
  record: (state) => formatPeriodsToDays(getSchedulePeriods(state)),
  isBeingRead: isScheduleFetching,
  send: (week) => scheduleActions.update(formatDaysToPeriods(week)),
});

const exclusions = { read: scheduleActions.fetchExclusion, isBeingRead: isScheduleExclusionsFetching };

export interface Days {
  /** YYYY-MM-DD */
  from?: string;
  to?: string;
}

/** An exception as its form has it. */
export interface ExclusionFields {
  reason: string;
  days: Days;
  /** None when the shop is closed. */
  times: TimeRange[];
}

const describe = (exclusion?: ScheduleExclusion): ExclusionFields => ({
  reason: exclusion?.name ?? '',
  days: { from: exclusion?.date_from, to: exclusion?.date_to },
  times: exclusion?.time ?? [],
});

/** One day is the first and the last one. */
const complete = ({ from = '', to = from }: Days = {}) => ({ from, to });

/** A new exception, or the one whose id is named. No two hold on the same day. */
export const exclusionForm = defineForm({
  ...exclusions,
  name: 'exception',
  record: (
    state,
    id: ScheduleExclusion['id'] | undefined,
    typed?: Partial<ExclusionFields>,
  ): ExclusionFields | undefined => {
    const known = getScheduleExclusionItem(state, id);
    if (id) return known && describe(known);
    const from = typed?.days?.from;
    return describe(from ? getScheduleExclusions(state).find((one) => one.date_from === from) : undefined);
  },
  isReached: (held, wish, field) =>
    field === 'days'
      ? isDeepEqual(complete(held.days), complete(wish.days))
      : holds(held[field], wish[field]),
  send: ({ reason, days, times }, { about: id }) => {
    const { from, to } = complete(days);
    const hours = times.length > 0 && { time: times };
    const exclusion = { name: reason, date_from: from, date_to: to, ...hours };
    return id ? scheduleActions.editExclusion({ ...exclusion, id }) : scheduleActions.addExclusion(exclusion);
  },
  // The form of a new one would offer it once more.
  isKept: true,
});

export const exclusionDeletion = defineChange({
  ...exclusions,
  name: 'exception deletion',
  about: (id) => id,
  // Today's part of one that has begun stays.
  record: ({ excludes }, id) =>
    excludes && { isThere: excludes.some((held) => held.id === id && !held.is_today) },
  wish: (_id: ScheduleExclusion['id']) => ({ isThere: false }),
  send: (id) => scheduleActions.deleteExclusion(id),
});
