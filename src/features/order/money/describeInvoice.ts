import type { OrderInvoice } from '@/store/ordersNew/orderTypes';
import { colors } from '@/ui/theme/theme';

/** The marketplace asked for it, for the delivery. Any other invoice is the shop's. */
const BY_MARKETPLACE = 'auto_delivery';

const COLORS: Record<string, string> = { new: colors.quietText, bad: colors.error };

const SHOP_STATES: Record<string, string> = { new: 'waiting_payment', bad: 'bad_payment', cash: 'cash' };

const marketplaceStates = (isReplaced: boolean): Record<string, string> => ({
  new: 'waiting_payment',
  bad: isReplaced ? 'bad_payment_new' : 'bad_payment_auto',
  cash: 'waiting_payment',
});

/** What an invoice is called and how it stands, by the keys of the texts. Any state that isn't known is paid. */
export function describeInvoice({ type, status = '', is_deleted: isDeleted }: OrderInvoice) {
  const isAuto = type === BY_MARKETPLACE;
  const states = isAuto ? marketplaceStates(String(isDeleted) === '1') : SHOP_STATES;
  return {
    title: isAuto ? 'order.surcharge_delivery' : 'order.surcharge',
    state: `order.${states[status] ?? 'paid'}`,
    color: COLORS[status] ?? colors.greenText,
  };
}
