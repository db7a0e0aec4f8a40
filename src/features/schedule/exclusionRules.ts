import { dayjs } from '@/core/time/dayjs';
import type { Days } from '@/store/schedule/scheduleChanges';
import { isExclusionRangeValid } from '@/store/schedule/scheduleUtils';
import type { ScheduleExclusion } from '@/store/schedule/types';

/** An exception begins on the shop's tomorrow at the earliest; the device's counts while the shop's isn't known. */
export const findEarliestDay = (shopToday: string) =>
  dayjs(shopToday || undefined)
    .add(1, 'day')
    .format('YYYY-MM-DD');

/** The exceptions whose days are taken for the one with this id, or for a new one. */
export const listOthers = (exclusions: ScheduleExclusion[], id?: ScheduleExclusion['id']) =>
  exclusions.filter((exclusion) => exclusion.id !== id);

/** The days as chosen, or none where another exception holds on one of them. */
export const keepClear = (from: string, to: string | undefined, others: ScheduleExclusion[]): Days =>
  isExclusionRangeValid(from, to ?? from, others) ? { from, to } : {};

export const isExclusionComplete = (reason: string, { from }: Days) => reason.trim() !== '' && !!from;

/** What can be done to an exception of the list: nothing on its day, and of one that has begun only the rest can go. */
export function findChange(exclusions: ScheduleExclusion[], at: number): 'edit' | 'deletion' | undefined {
  if (exclusions[at].is_today) return undefined;
  return exclusions[at - 1]?.id === exclusions[at].id ? 'deletion' : 'edit';
}
