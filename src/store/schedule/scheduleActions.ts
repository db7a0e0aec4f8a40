import {
  SCHEDULE_EXCLUSION_ADD,
  SCHEDULE_EXCLUSION_FETCH,
  SCHEDULE_EXCLUSION_REMOVE,
  SCHEDULE_EXCLUSION_UPDATE,
  SCHEDULE_FETCH,
  SCHEDULE_UPDATE,
} from '@/core/store/actionTypes';
import { encodeForm } from '@/core/request/encodeForm';
import type { RequestAction } from '@/core/store/types';
import type { ExclusionsResult, WeekResult } from '@/store/schedule/reducer';
import {
  convertToBESchedule,
  type ScheduleExclusion,
  type SchedulePeriod,
} from '@/store/schedule/scheduleUtils';

type NewExclusion = Omit<ScheduleExclusion, 'id' | 'is_today'>;

const saveExclusion = (
  type: string,
  endpoint: string,
  exclusion: NewExclusion,
): RequestAction<ExclusionsResult> => ({
  type,
  payload: {
    endpoint,
    useAPIS: true,
    data: JSON.stringify(exclusion),
    headers: { 'Content-Type': 'application/json' },
  },
});

export const fetch = (): RequestAction<WeekResult> => ({
  type: SCHEDULE_FETCH,
  payload: { endpoint: 'shop/getScheduleWeek/', method: 'get', useAPIS: true },
});

export const update = (periods: SchedulePeriod[]): RequestAction<WeekResult> => ({
  type: SCHEDULE_UPDATE,
  payload: {
    endpoint: 'shop/setScheduleWeek/',
    useAPIS: true,
    data: encodeForm({ schedule: convertToBESchedule(periods) }),
  },
});

export const fetchExclusion = (): RequestAction<ExclusionsResult> => ({
  type: SCHEDULE_EXCLUSION_FETCH,
  payload: { endpoint: 'shop/getScheduleExclude/', method: 'get', useAPIS: true },
});

export const addExclusion = (exclusion: NewExclusion) =>
  saveExclusion(SCHEDULE_EXCLUSION_ADD, 'shop/createScheduleExclude/', exclusion);

export const editExclusion = (exclusion: NewExclusion & { id: ScheduleExclusion['id'] }) =>
  saveExclusion(SCHEDULE_EXCLUSION_UPDATE, 'shop/updateScheduleExclude/', exclusion);

export const deleteExclusion = (id: ScheduleExclusion['id']): RequestAction => ({
  type: SCHEDULE_EXCLUSION_REMOVE,
  payload: { endpoint: `shop/deleteScheduleExclude/?id=${encodeURIComponent(id)}`, useAPIS: true },
  meta: { id },
});
