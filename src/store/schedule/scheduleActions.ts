import { encodeForm } from '@/core/request/encodeForm';
import type { RequestAction, RequestPayload } from '@/core/store/types';
import {
  exclusionRemoval,
  exclusions,
  exclusionUpdate,
  newExclusion,
  week,
  weekUpdate,
} from '@/store/schedule/scheduleRequests';
import {
  convertToBESchedule,
  type ScheduleExclusion,
  type SchedulePeriod,
} from '@/store/schedule/scheduleUtils';
import { isScheduleExclusionsFetching, isScheduleFetching } from '@/store/schedule/selectors';
import { sendChange } from '@/store/sendChange';

type NewExclusion = Omit<ScheduleExclusion, 'id' | 'is_today'>;

export const fetch = () => week({ endpoint: 'shop/getScheduleWeek/', method: 'get', useAPIS: true });

export const update = (periods: SchedulePeriod[]) => {
  const data = encodeForm({ schedule: convertToBESchedule(periods) });
  return sendChange(weekUpdate({ endpoint: 'shop/setScheduleWeek/', useAPIS: true, data }), {
    isUnderWay: isScheduleFetching,
    request: fetch,
  });
};

export const fetchExclusion = () =>
  exclusions({ endpoint: 'shop/getScheduleExclude/', method: 'get', useAPIS: true });

const changeExclusions = <T>(request: RequestAction<T>) =>
  sendChange(request, { isUnderWay: isScheduleExclusionsFetching, request: fetchExclusion });

const withExclusion = (endpoint: string, exclusion: NewExclusion): RequestPayload => ({
  endpoint,
  useAPIS: true,
  data: JSON.stringify(exclusion),
  headers: { 'Content-Type': 'application/json' },
});

export const addExclusion = (exclusion: NewExclusion) =>
  changeExclusions(newExclusion(withExclusion('shop/createScheduleExclude/', exclusion)));

export const editExclusion = (exclusion: NewExclusion & { id: ScheduleExclusion['id'] }) =>
  changeExclusions(exclusionUpdate(withExclusion('shop/updateScheduleExclude/', exclusion)));

export const deleteExclusion = (id: ScheduleExclusion['id']) => {
  const endpoint = `shop/deleteScheduleExclude/?id=${encodeURIComponent(id)}`;
  return changeExclusions(exclusionRemoval({ endpoint, useAPIS: true }, { id }));
};
