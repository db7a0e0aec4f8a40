import { defineChange } from '@/store/changes/defineChange';
import { orNothing } from '@/store/changes/orNothing';
import { fetchAll } from '@/store/financeNew/financeActions';
import { hasNewEntry, isPayout, listEntries } from '@/store/financeNew/historyEntries';
import type { FinanceHistoryEntry } from '@/store/financeNew/types';
import { sendPromo } from '@/store/ordersNew/orderActions';
import type { OrderUID } from '@/store/ordersNew/orderTypes';

interface PromoCode {
  orderUID: OrderUID;
  sum: string;
  currency: string;
}

const isCharge = ({ outgoings }: FinanceHistoryEntry) => outgoings;

/**
 * A promo code for a customer. Only the shop's account, which pays for it, shows that it was made, and not for whom: so it
 * is one at a time.
 */
export const promoCode = defineChange({
  name: 'promo code',
  send: ({ orderUID, sum, currency }: PromoCode) => sendPromo(orderUID, sum, currency),
  mark: ({ orderUID, sum }) => ({ id: orderUID.id, sum }),
  // Somebody who may not see the finances can give one all the same.
  read: () => orNothing(fetchAll(true)),
  note: ({ balance, history }, { sum }) => ({
    balance,
    charges: listEntries(history, sum, isCharge),
    payouts: listEntries(history, sum, isPayout),
  }),
  find({ balance, history }, { sum }, before) {
    if (before.balance === undefined) return false;
    if (hasNewEntry(before.charges, listEntries(history, sum, isCharge))) return true;
    // The balance tells where the history doesn't, unless it was somebody's payout that has lowered it.
    const isLower = (Number(before.balance) - Number(balance)).toFixed(2) === Number(sum).toFixed(2);
    return isLower && !hasNewEntry(before.payouts, listEntries(history, sum, isPayout));
  },
  isKept: true,
});
