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
import { anything, list, oneOrMore, yes } from '@/core/answers/readers';
import { defineRequest, telling } from '@/core/request/defineRequest';
import type { News } from '@/core/store/types';
import {
  accountSuggestion,
  brazilianAddress,
  brazilianBank,
  financeAccount,
  financeResult,
} from '@/store/financeNew/types';

/** The shop has one finance record, and these answers tell of nothing else. */
const news: News<unknown, object> = { of: 'finances', isOnly: true, ids: () => [''] };

export const financeRecord = defineRequest(FINANCE_FETCH, financeResult, {
  meta: telling<{ withHistory: boolean }>(),
  about: 'finance record',
  // Without it a shop would seem to have no money and no way to be paid.
  isWhole: (record) => Object.keys(record).length > 0,
  news,
});

/** The page of history that begins after so many days. */
export const historyPage = defineRequest(FINANCE_FETCH_ADDITIONAL, financeResult, {
  meta: telling<{ offset: number }>(),
});

export const withdrawal = defineRequest(FINANCE_WITHDRAW, yes(financeResult), { news });

export const card = defineRequest(FINANCE_CARD_UPDATE, yes(financeResult), { news });
export const paypal = defineRequest(FINANCE_PAYPAL_UPDATE, yes(financeResult), { news });
export const payoutMethod = defineRequest(FINANCE_CHOSEN_UPDATE, yes(financeResult), { news });

export const requisites = defineRequest(FINANCE_ACCOUNT_UPDATE, yes(financeResult), { news });

/** Requisites that fit what is being typed into the field `mode`. */
export const requisitesSuggestions = defineRequest(
  FINANCE_ACCOUNT_AUTOCOMPLETE_FETCH,
  // A tax number finds one company, without a list around it.
  oneOrMore(accountSuggestion),
  {
    meta: telling<{ mode: string }>(),
    about: 'requisites suggestions',
    // The first one comes without a request when the field is nearly empty again.
    until: [FINANCE_ACCOUNT_AUTOCOMPLETE_FETCH, FINANCE_ACCOUNT_AUTOCOMPLETE_APLLY],
  },
);

export const tradeRegister = defineRequest(FINANCE_ACCOUNT_EXTENDED_FETCH, financeAccount);
export const tradeRegisterUpdate = defineRequest(FINANCE_ACCOUNT_EXTENDED_UPDATE, anything);

export const brazilianBanks = defineRequest(FINANCE_FETCH_BR_BANK_LIST, list(brazilianBank));

/** The streets of a postal code. */
export const brazilianAddresses = defineRequest(
  FINANCE_FETCH_BR_ADDRESS_AUTOCOMPLETE,
  oneOrMore(brazilianAddress),
  { about: 'Brazilian postal code' },
);
