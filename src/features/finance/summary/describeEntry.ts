import type { TextKey } from '@/core/texts/TextKey';
import { ENTRY_STATUS, ENTRY_TYPE } from '@/store/financeNew/entryConstants';
import type { FinanceHistoryEntry } from '@/store/financeNew/types';

const { WAITING, DONE } = ENTRY_STATUS;
const { PAYOUT, RELEASE } = ENTRY_TYPE;

/** The notices that explain an entry. */
export type Explanation =
  'WAITING_FOR_OUTPUT' | 'SENT_MONEY' | 'LOCKED_ACCOUNT' | 'COST' | 'OTHER_COST' | 'FINE';

function findState({ surcharge, status, type }: FinanceHistoryEntry): TextKey {
  if (surcharge) return 'finance.payment_paid';
  if (status === DONE && type === RELEASE) return 'finance.payment_unblocked';
  if (status === DONE && type === PAYOUT) return 'finance.payment_done';
  return status === WAITING ? 'finance.payment_wait' : 'finance.payment_cancel';
}

/** The explanation of the usual charge names its sum. */
const isUsualCharge = ({ sum, currency }: FinanceHistoryEntry) =>
  currency === 'RUB' && Math.abs(Number(sum)) === 500;

function findExplanation(entry: FinanceHistoryEntry): Explanation | undefined {
  const { penalty, outgoings, disableModal, type, status } = entry;
  if (penalty) return 'FINE';
  if (outgoings) return isUsualCharge(entry) ? 'COST' : 'OTHER_COST';
  if (disableModal) return undefined;
  if (type === PAYOUT && status === WAITING) return 'WAITING_FOR_OUTPUT';
  if (type === PAYOUT && status === DONE) return 'SENT_MONEY';
  return status === WAITING ? 'LOCKED_ACCOUNT' : undefined;
}

/** What an entry of the history says beside its sum. Money taken from the shop has no state: it is gone. */
export function describeEntry(entry: FinanceHistoryEntry) {
  const isLoss = !!entry.penalty || !!entry.outgoings;
  return {
    state: isLoss ? undefined : findState(entry),
    isDone: entry.status === DONE,
    kind: isLoss ? ('loss' as const) : entry.type === RELEASE ? ('income' as const) : ('payout' as const),
    explanation: findExplanation(entry),
  };
}
