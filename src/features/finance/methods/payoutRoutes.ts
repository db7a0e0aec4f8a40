import { SELF_EMPLOYED } from '@/features/requisites/SELF_EMPLOYED';
import { getFinanceAccount, getFinanceChosen, hasFinanceAccount } from '@/store/financeNew/selectors';
import type { PaymentType, PayoutMethod } from '@/store/financeNew/types';
import { getShopAddressCity } from '@/store/shop/selectors';
import type { RootState } from '@/store/types';

import { getBindingRoute } from '../selfEmployed/getBindingRoute';
import { isPaidElsewhere } from './listPayoutMethods';

const FORMS = {
  rs: 'SettingsFinanceAccount',
  card: 'SettingsFinanceCard',
  paypal: 'SettingsFinancePaypal',
} as const;

/** The account of a self-employed person in Russia: the form is that of every account. */
const SELF_EMPLOYED_ACCOUNT = 'FinanceAccountSE';

/** Where a way to be paid is changed that the shop has entered. */
export function routeToMethod(state: RootState, method: PayoutMethod) {
  const isBound = method === 'rs' && getFinanceAccount(state).business_form === SELF_EMPLOYED;
  return (isBound && getBindingRoute(state)) || FORMS[method];
}

/** Where a way to be paid is entered that the marketplace offers. */
export function routeToType(state: RootState, { nav }: Pick<PaymentType, 'nav'>, isRegistration: boolean) {
  const isSelfEmployed = nav === SELF_EMPLOYED_ACCOUNT;
  const form = `${isRegistration ? 'Registration' : 'Settings'}${isSelfEmployed ? 'FinanceAccount' : nav}`;
  return (isSelfEmployed && getBindingRoute(state)) || (form as 'SettingsFinanceAccount');
}

/** What a shop enters next to be paid; nothing when it has all that the marketplace offers. */
export function findNextEntry(state: RootState): 'address' | 'first account' | 'another way' | undefined {
  const isPaidToAccount = getFinanceChosen(state) === 'rs';
  const hasAccount = hasFinanceAccount(state);
  if (isPaidToAccount && hasAccount && !isPaidElsewhere(state)) return undefined;
  if (!getShopAddressCity(state)) return 'address';
  return isPaidToAccount && !hasAccount ? 'first account' : 'another way';
}
