import {
  SCHEDULE_EXCLUSION_ADD,
  SCHEDULE_EXCLUSION_FETCH,
  SCHEDULE_EXCLUSION_REMOVE,
  SCHEDULE_EXCLUSION_UPDATE,
  SCHEDULE_FETCH,
  SCHEDULE_UPDATE,
} from '@/core/store/actionTypes';
import { anything, yes } from '@/core/answers/readers';
import { defineRequest, hasContent, telling } from '@/core/request/defineRequest';
import {
  changedExclusions,
  changedWeek,
  exclusionsAnswer,
  weekAnswer,
  type ScheduleExclusion,
} from '@/store/schedule/types';

export const week = defineRequest(SCHEDULE_FETCH, weekAnswer, { about: 'opening hours' });
export const weekUpdate = defineRequest(SCHEDULE_UPDATE, yes(changedWeek));

export const exclusions = defineRequest(SCHEDULE_EXCLUSION_FETCH, exclusionsAnswer, {
  about: 'exclusions of the opening hours',
  isWhole: hasContent,
});
export const newExclusion = defineRequest(SCHEDULE_EXCLUSION_ADD, yes(changedExclusions));
export const exclusionUpdate = defineRequest(SCHEDULE_EXCLUSION_UPDATE, yes(changedExclusions));
export const exclusionRemoval = defineRequest(SCHEDULE_EXCLUSION_REMOVE, anything, {
  meta: telling<{ id: ScheduleExclusion['id'] }>(),
});
