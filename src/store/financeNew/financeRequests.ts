import {
  FINANCE_ACCOUNT_AUTOCOMPLETE_APLLY,
  FINANCE_ACCOUNT_AUTOCOMPLETE_FETCH,
  FINANCE_ACCOUNT_EXTENDED_FETCH,
  FINANCE_ACCOUNT_EXTENDED_UPDATE,
  FINANCE_ACCOUNT_UPDATE,
  FINANCE_CARD_UPDATE,
  FINANCE_CHOSEN_UPDATE,
  FINANCE_FETCH,
  FINANCE_FETCH_ADDITIONAL,
  FINANCE_FETCH_BR_ADDRESS_AUTOCOMPLETE,
  FINANCE_FETCH_BR_BANK_LIST,
  FINANCE_PAYPAL_UPDATE,
  FINANCE_WITHDRAW,
} from '@/core/store/actionTypes';
import { defineRequest } from '@/core/request/defineRequest';
import type {
  AccountSuggestion,
  BrazilianAddress,
  BrazilianBank,
  FinanceAccount,
  FinanceResult,
} from '@/store/financeNew/types';

export const financeRecord = defineRequest<FinanceResult, { withHistory: boolean }>(FINANCE_FETCH, {
  about: 'finance record',
  // Without it a shop would seem to have no money and no way to be paid.
  isWhole: (record) => Object.keys(record).length > 0,
});

/** The page of history that begins after so many days. */
export const historyPage = defineRequest<FinanceResult, { offset: number }>(FINANCE_FETCH_ADDITIONAL);

export const withdrawal = defineRequest<FinanceResult>(FINANCE_WITHDRAW, {
  isWhole: ({ balance }) => balance != null,
});

export const card = defineRequest<FinanceResult & { card_number?: string }>(FINANCE_CARD_UPDATE);
export const paypal = defineRequest<FinanceResult>(FINANCE_PAYPAL_UPDATE);
export const payoutMethod = defineRequest<FinanceResult>(FINANCE_CHOSEN_UPDATE);

export const requisites = defineRequest<FinanceResult>(FINANCE_ACCOUNT_UPDATE);

/** Requisites that fit what is being typed into the field `mode`. */
export const requisitesSuggestions = defineRequest<AccountSuggestion | AccountSuggestion[], { mode: string }>(
  FINANCE_ACCOUNT_AUTOCOMPLETE_FETCH,
  {
    about: 'requisites suggestions',
    // The first one comes without a request when the field is nearly empty again.
    until: [FINANCE_ACCOUNT_AUTOCOMPLETE_FETCH, FINANCE_ACCOUNT_AUTOCOMPLETE_APLLY],
  },
);

export const tradeRegister = defineRequest<FinanceAccount>(FINANCE_ACCOUNT_EXTENDED_FETCH);
export const tradeRegisterUpdate = defineRequest(FINANCE_ACCOUNT_EXTENDED_UPDATE);

export const brazilianBanks = defineRequest<BrazilianBank[]>(FINANCE_FETCH_BR_BANK_LIST);

/** The streets of a postal code. */
export const brazilianAddresses = defineRequest<BrazilianAddress | BrazilianAddress[]>(
  FINANCE_FETCH_BR_ADDRESS_AUTOCOMPLETE,
  { about: 'Brazilian postal code' },
);
