import { readSum } from '@/core/texts/readSum';
import type { FinanceDetails, FinanceRestriction } from '@/store/financeNew/types';

/** Whether the shop can ask for its money. Where the marketplace pays on fixed days, nobody asks. */
export const canAskForPayout = (
  { balance }: Pick<FinanceDetails, 'balance'>,
  { isActive: isRestricted }: Pick<FinanceRestriction, 'isActive'>,
): boolean => Number(balance) > 0 && !isRestricted;

/**
 * The payout that a typed text asks for: its sum is there to be sent when it can be paid. Without a limit no sum is too
 * much.
 */
export function readPayout(text: string, limit = 0): { sum?: string; isTooMuch: boolean } {
  const typed = readSum(text);
  const amount = Number(typed ?? 0);
  const isTooMuch = limit > 0 && amount > limit;
  return { sum: amount > 0 && !isTooMuch ? typed : undefined, isTooMuch };
}
