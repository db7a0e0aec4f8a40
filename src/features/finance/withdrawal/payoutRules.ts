import type { FinanceDetails, FinanceRestriction } from '@/store/financeNew/types';

/** Whether the shop can ask for its money. Where the marketplace pays on fixed days, nobody asks. */
export const canAskForPayout = (
  { balance }: Pick<FinanceDetails, 'balance'>,
  { isActive: isRestricted }: Pick<FinanceRestriction, 'isActive'>,
): boolean => Number(balance) > 0 && !isRestricted;

/** Whether a sum is more than is paid at once. Without a limit none is. */
export const isOverLimit = (sum: string | undefined, limit: number | undefined): boolean =>
  !!limit && Number(sum ?? 0) > limit;

export const isPayable = (sum: string | undefined, limit: number | undefined): sum is string =>
  Number(sum ?? 0) > 0 && !isOverLimit(sum, limit);
