import { encodeForm } from '@/core/request/encodeForm';
import type { RequestPayload } from '@/core/store/types';
import {
  exclusionRemoval,
  exclusions,
  exclusionUpdate,
  newExclusion,
  week,
  weekUpdate,
} from '@/store/schedule/scheduleRequests';
import { convertToBESchedule } from '@/store/schedule/scheduleUtils';
import type { ScheduleExclusion, SchedulePeriod } from '@/store/schedule/types';

/** An exception as it is sent: without hours when the shop is closed, with an id when it is changed. */
export type SentExclusion = Pick<ScheduleExclusion, 'name' | 'date_from' | 'date_to'> &
  Partial<Pick<ScheduleExclusion, 'id' | 'time'>>;

export const fetch = () => week({ endpoint: 'shop/getScheduleWeek/', method: 'get', useAPIS: true });

export const update = (periods: SchedulePeriod[]) =>
  weekUpdate({
    endpoint: 'shop/setScheduleWeek/',
    useAPIS: true,
    data: encodeForm({ schedule: convertToBESchedule(periods) }),
  });

export const fetchExclusion = () =>
  exclusions({ endpoint: 'shop/getScheduleExclude/', method: 'get', useAPIS: true });

const withExclusion = (endpoint: string, exclusion: SentExclusion): RequestPayload => ({
  endpoint,
  useAPIS: true,
  data: JSON.stringify(exclusion),
  headers: { 'Content-Type': 'application/json' },
});

export const addExclusion = (exclusion: SentExclusion) =>
  newExclusion(withExclusion('shop/createScheduleExclude/', exclusion));

export const editExclusion = (exclusion: SentExclusion) =>
  exclusionUpdate(withExclusion('shop/updateScheduleExclude/', exclusion));

export const deleteExclusion = (id: ScheduleExclusion['id']) =>
  exclusionRemoval(
    { endpoint: `shop/deleteScheduleExclude/?id=${encodeURIComponent(id)}`, useAPIS: true },
    { id },
  );
