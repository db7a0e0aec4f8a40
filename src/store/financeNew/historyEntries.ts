import { countSent } from '@/core/answers/readers';
import { ENTRY_TYPE } from '@/store/financeNew/entryConstants';
import { transactionsFetchLimit } from '@/store/financeNew/transactionsFetchLimit';
import type { FinanceHistoryDay, FinanceHistoryEntry } from '@/store/financeNew/types';

export const isPayout = ({ type }: FinanceHistoryEntry) => type === ENTRY_TYPE.PAYOUT;

/** When each entry of a kind and a sum was made. */
export const listEntries = (
  history: FinanceHistoryDay[] = [],
  sum: string,
  isOfKind: (entry: FinanceHistoryEntry) => boolean | undefined,
): number[] =>
  history.flatMap(({ date, details }) =>
    details
      .filter((entry) => isOfKind(entry) && Number(entry.sum) === Number(sum))
      .map(({ time }) => time ?? date),
  );

/** Whether there is one entry more than before. Days that have left the first page since then count for nothing. */
export function hasNewEntry(before: number[], now: number[]): boolean {
  const known = [...before];
  return now.some((time) => {
    const at = known.indexOf(time);
    if (at >= 0) known.splice(at, 1);
    return at < 0;
  });
}

/** Whether a first page shows what was done last: one that begins with the oldest day does so only when it is all there is. */
export const hasNewest = (history?: FinanceHistoryDay[]): boolean =>
  !!history && (countSent(history) < transactionsFetchLimit || history[0].date > history.at(-1)!.date);
