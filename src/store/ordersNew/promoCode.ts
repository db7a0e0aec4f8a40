import { didSucceed } from '@/core/request/envelope';
import type { Outcome } from '@/core/store/types';
import { defineChange } from '@/store/changes/defineChange';
import { fetchAll } from '@/store/financeNew/financeActions';
import { hasNewEntry, listEntries } from '@/store/financeNew/historyEntries';
import type { FinanceHistoryEntry, FinanceResult } from '@/store/financeNew/types';
import { sendPromo } from '@/store/ordersNew/orderActions';
import type { OrderUID } from '@/store/ordersNew/orderTypes';
import type { AppThunk } from '@/store/types';

interface PromoCode {
  orderUID: OrderUID;
  sum: string;
  currency: string;
}

const isCharge = ({ outgoings }: FinanceHistoryEntry) => outgoings;

/** Somebody whom the marketplace doesn't show the finances can give a promo code all the same. */
const readFinances = (): AppThunk<Promise<Outcome<FinanceResult> | undefined>> => async (dispatch) => {
  const outcome = await dispatch(fetchAll(true));
  if (!outcome?.value || didSucceed(outcome)) return outcome;
  return { ...outcome, value: { ...outcome.value, data: { status: 1, result: {} } } };
};

/** A promo code for a customer. Only the shop's account, which pays for it, shows that it was made. */
export const promoCode = defineChange({
  name: 'promo code',
  send: ({ orderUID, sum, currency }: PromoCode) => sendPromo(orderUID, sum, currency),
  mark: ({ orderUID, sum }) => ({ id: orderUID.id, sum }),
  about: ({ id }) => id,
  read: readFinances,
  note: ({ balance, history }, { sum }) => ({ balance, charges: listEntries(history, sum, isCharge) }),
  find: ({ balance, history }, { sum }, before) =>
    hasNewEntry(before.charges, listEntries(history, sum, isCharge)) ||
    (Number(before.balance) - Number(balance)).toFixed(2) === Number(sum).toFixed(2),
  isKept: true,
});
