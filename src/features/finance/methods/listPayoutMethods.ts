import { createSelector } from 'reselect';

import { t } from '@/core/texts/i18n';
import {
  getFinanceAccount,
  getFinanceCard,
  getFinancePaymentTypes,
  getFinancePaypal,
  hasFinanceAccount,
} from '@/store/financeNew/selectors';
import type { PayoutMethod } from '@/store/financeNew/types';
import type { RootState } from '@/store/types';

import { lastDigits } from '../forms/cardNumber';

interface PayoutMethodRow {
  value: PayoutMethod;
  title: string;
  desc: string;
}

/** Whether the marketplace pays here to something else than an account. */
export const isPaidElsewhere = (state: RootState): boolean =>
  getFinancePaymentTypes(state).some(({ type }) => type !== 'rs');

/** The ways to be paid that the shop has entered, so far as the marketplace offers them. */
export const listPayoutMethods = createSelector(
  [
    getFinancePaymentTypes,
    hasFinanceAccount,
    getFinanceAccount,
    isPaidElsewhere,
    getFinanceCard,
    getFinancePaypal,
  ],
  (types, hasAccount, { business_form: form, legal_name: name, face }, hasOthers, card, paypal) => {
    const rows: PayoutMethodRow[] = [];
    if (hasAccount && types.some(({ type }) => type === 'rs')) {
      const own = types.find(({ business_form }) => !!form && business_form === form);
      rows.push({ value: 'rs', title: own?.title || t('finance.account'), desc: String(name || face || '') });
    }
    if (hasOthers && card)
      rows.push({ value: 'card', title: t('finance.card'), desc: `**** ${lastDigits(card)}` });
    if (hasOthers && paypal) rows.push({ value: 'paypal', title: 'PayPal', desc: paypal });
    return rows;
  },
);
