import type { FinanceHistoryDay } from '@/store/financeNew/types';

const PAYOUT = 0;

/** Whether the history has one more payout of a sum than it had, on the days that both know and since then. */
export function hasNewPayout(before: FinanceHistoryDay[], now: FinanceHistoryDay[], sum: string): boolean {
  const since = Math.max(...[before, now].map((days) => days.at(-1)?.date ?? 0));
  const count = (days: FinanceHistoryDay[]) =>
    days
      .filter(({ date }) => date >= since)
      .flatMap(({ details }) => details)
      .filter(({ type, sum: paid }) => Number(type) === PAYOUT && Number(paid) === Number(sum)).length;
  return count(now) > count(before);
}
