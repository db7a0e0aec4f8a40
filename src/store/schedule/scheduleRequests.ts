import {
  SCHEDULE_EXCLUSION_ADD,
  SCHEDULE_EXCLUSION_FETCH,
  SCHEDULE_EXCLUSION_REMOVE,
  SCHEDULE_EXCLUSION_UPDATE,
  SCHEDULE_FETCH,
  SCHEDULE_UPDATE,
} from '@/core/store/actionTypes';
import { defineRequest } from '@/core/request/defineRequest';
import { isReadable, type ScheduleExclusion, type ServerWeek } from '@/store/schedule/scheduleUtils';

interface WeekAnswer {
  schedule?: ServerWeek;
  isAppliedTomorrow?: boolean;
  isAppliedMidnight?: boolean;
}

interface ExclusionsAnswer {
  excludes?: ScheduleExclusion[];
  /** The shop's own date. */
  today_date?: string;
}

export const week = defineRequest<WeekAnswer>(SCHEDULE_FETCH, { about: 'opening hours' });
export const weekUpdate = defineRequest<WeekAnswer>(SCHEDULE_UPDATE);

export const exclusions = defineRequest<ExclusionsAnswer>(SCHEDULE_EXCLUSION_FETCH, {
  about: 'exclusions of the opening hours',
  isWhole: ({ excludes }) => !Array.isArray(excludes) || excludes.every(isReadable),
});
export const newExclusion = defineRequest<ExclusionsAnswer>(SCHEDULE_EXCLUSION_ADD);
export const exclusionUpdate = defineRequest<ExclusionsAnswer>(SCHEDULE_EXCLUSION_UPDATE);
export const exclusionRemoval = defineRequest<unknown, { id: ScheduleExclusion['id'] }>(
  SCHEDULE_EXCLUSION_REMOVE,
);
