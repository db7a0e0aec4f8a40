import { getExclusionTimePeriodPreview } from '@/store/schedule/scheduleUtils';
import type { ScheduleExclusion } from '@/store/schedule/types';

/** What an exception is for and when it holds, from its first day to its last. */
export const describeExclusion = ({ name, date_from: from, date_to: to, time }: ScheduleExclusion) =>
  `${name}: ${getExclusionTimePeriodPreview({ from, to }, time)}`;
