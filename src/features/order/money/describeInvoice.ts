import type { TextKey } from '@/core/texts/TextKey';
import { INVOICE_BY_MARKETPLACE } from '@/store/ordersNew/orderConstants';
import type { OrderInvoice } from '@/store/ordersNew/orderTypes';
import { colors } from '@/ui/theme/theme';

const COLORS: Record<string, string> = { new: colors.quietText, bad: colors.error };

const SHOP_STATES: Record<string, TextKey> = {
  new: 'order.waiting_payment',
  bad: 'order.bad_payment',
  cash: 'order.cash',
};

const marketplaceStates = (isReplaced: boolean): Record<string, TextKey> => ({
  new: 'order.waiting_payment',
  bad: isReplaced ? 'order.bad_payment_new' : 'order.bad_payment_auto',
  cash: 'order.waiting_payment',
});

/** What an invoice is called and how it stands, by the keys of the texts. Any state that isn't known is paid. */
export function describeInvoice({ type, status = '', is_deleted: isDeleted }: OrderInvoice): {
  title: TextKey;
  state: TextKey;
  color: string;
} {
  const isAuto = type === INVOICE_BY_MARKETPLACE;
  const states = isAuto ? marketplaceStates(!!isDeleted) : SHOP_STATES;
  return {
    title: isAuto ? 'order.surcharge_delivery' : 'order.surcharge',
    state: states[status] ?? 'order.paid',
    color: COLORS[status] ?? colors.greenText,
  };
}
