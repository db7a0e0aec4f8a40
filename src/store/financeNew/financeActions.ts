import {
  FINANCE_ACCOUNT_AUTOCOMPLETE_APLLY,
  FINANCE_ACCOUNT_AUTOCOMPLETE_FETCH,
  FINANCE_ACCOUNT_EXTENDED_FETCH,
  FINANCE_ACCOUNT_EXTENDED_UPDATE,
  FINANCE_ACCOUNT_SET,
  FINANCE_ACCOUNT_UPDATE,
  FINANCE_CARD_UPDATE,
  FINANCE_CHOSEN_UPDATE,
  FINANCE_FETCH,
  FINANCE_FETCH_ADDITIONAL,
  FINANCE_FETCH_BR_ADDRESS_AUTOCOMPLETE,
  FINANCE_FETCH_BR_BANK_LIST,
  FINANCE_PAYPAL_UPDATE,
  FINANCE_WITHDRAW,
  FINANCE_WITHDRAW_CLEAN_LIMIT_ERROR,
} from '@/core/store/actionTypes';
import { encodeForm } from '@/core/request/encodeForm';
import { didSucceed, getFirstError } from '@/core/request/envelope';
import type { Outcome, RequestAction } from '@/core/store/types';
import { dialogs } from '@/platform/dialogs';
import { fetchDirectly } from '@/store/fetchDirectly';
import { CARD_LIMIT_REACHED } from '@/store/financeNew/cardLimitReached';
import { transactionsFetchLimit } from '@/store/financeNew/transactionsFetchLimit';
import type {
  AccountSuggestion,
  BrazilianAddress,
  BrazilianBank,
  FinanceAccount,
  FinanceAccountValue,
  FinanceResult,
  PayoutMethod,
} from '@/store/financeNew/types';
import { getShopAddressCity } from '@/store/shop/selectors';
import type { AppThunk } from '@/store/types';

/** The finance record with a page of history, or with its newest day only. A shop without a city has none. */
export const fetchAll =
  (withHistory = false): AppThunk<Promise<unknown> | void> =>
  (dispatch, getState) => {
    const state = getState();
    if (!getShopAddressCity(state)) return;
    const query = { offset: 0, order: 'asc', limit: withHistory ? transactionsFetchLimit : 1 };
    return dispatch({ type: FINANCE_FETCH, payload: fetchDirectly<FinanceResult>(state, 'finance/', query) });
  };

/** The page of history that begins after so many days. */
export const fetchAdditional =
  (offset: number): AppThunk<Promise<Outcome<FinanceResult> | undefined> | void> =>
  (dispatch, getState) => {
    if (!getShopAddressCity(getState())) return;
    const query = encodeForm({ offset, order: 'asc', limit: transactionsFetchLimit });
    return dispatch<FinanceResult>({
      type: FINANCE_FETCH_ADDITIONAL,
      payload: { endpoint: `finance/?${query}` },
    });
  };

export const cardUpdate = (card: {
  number: string;
  card_holder: string;
}): RequestAction<FinanceResult & { card_number?: string }> => ({
  type: FINANCE_CARD_UPDATE,
  payload: {
    endpoint: 'finance/addCard/',
    data: encodeForm({ number: card.number, card_holder: card.card_holder }),
  },
});

export const paypalUpdate = (paypal: string): RequestAction<FinanceResult> => ({
  type: FINANCE_PAYPAL_UPDATE,
  payload: { endpoint: 'finance/addPaypal/', data: encodeForm({ paypal }) },
});

export const chosenUpdate = (method: PayoutMethod): RequestAction<FinanceResult> => ({
  type: FINANCE_CHOSEN_UPDATE,
  payload: { endpoint: 'finance/changeWithdrawalMethod/', data: encodeForm({ method }) },
});

/** Asks for a payout. A refusal is told at once; a card that takes no more has a screen of its own for it. */
export const withdrawSum =
  (sum: string): AppThunk<Promise<Outcome<FinanceResult> | undefined>> =>
  async (dispatch) => {
    const outcome = await dispatch<FinanceResult>({
      type: FINANCE_WITHDRAW,
      payload: { endpoint: 'finance/withdraw/', data: encodeForm({ sum }) },
    }).catch(() => undefined);
    const error = didSucceed(outcome) ? undefined : getFirstError({ payload: outcome?.value });
    if (error && error.code !== CARD_LIMIT_REACHED) dialogs.alert(error.msg);
    return outcome;
  };

export const cleanWithdrawLimitError = () => ({ type: FINANCE_WITHDRAW_CLEAN_LIMIT_ERROR });

export const accountSet = (key: string, value: FinanceAccountValue) => ({
  type: FINANCE_ACCOUNT_SET,
  payload: { key, value },
});

export const accountUpdate = (requisites: FinanceAccount): RequestAction<FinanceResult> => ({
  type: FINANCE_ACCOUNT_UPDATE,
  payload: { endpoint: 'finance/addLegalInfo/', data: encodeForm(requisites) },
});

const SHORTEST_TERM = 3;

const SUGGESTION_ENDPOINTS: Record<string, string> = {
  bank: 'dictionary/autocompleteBankSuggestions/?term=',
  inn: 'dictionary/autocompleteOrganization/?inn=',
  legal_name: 'dictionary/autocompleteOrganizationSuggestions/?term=',
};

/** What the requisites may be, by a bank's or company's name or a tax number. Too short a text clears the list. */
export const accountAutocompleteFetch = (
  text: string,
  mode: string,
): RequestAction<AccountSuggestion | AccountSuggestion[]> => {
  const canAsk = Object.hasOwn(SUGGESTION_ENDPOINTS, mode) && text.length >= SHORTEST_TERM;
  return {
    type: FINANCE_ACCOUNT_AUTOCOMPLETE_FETCH,
    // Without an endpoint the action goes to the reducer as it is.
    payload: { endpoint: canAsk ? SUGGESTION_ENDPOINTS[mode] + encodeURIComponent(text) : '' },
    meta: { mode },
  };
};

/** Takes over the requisites of a chosen suggestion. */
export const accountAutocompleteApply = (data: FinanceAccount) => ({
  type: FINANCE_ACCOUNT_AUTOCOMPLETE_APLLY,
  payload: { data },
});

export const fetchAccountExtended = (): RequestAction<FinanceAccount> => ({
  type: FINANCE_ACCOUNT_EXTENDED_FETCH,
  payload: { endpoint: 'finance/getShopLegalInfo/', method: 'get' },
});

export const updateAccountExtended = (fields: FinanceAccount): RequestAction => ({
  type: FINANCE_ACCOUNT_EXTENDED_UPDATE,
  payload: { endpoint: 'finance/addShopLegalInfo/', data: encodeForm(fields) },
});

export const fetchBRBankList = (): RequestAction<BrazilianBank[]> => ({
  type: FINANCE_FETCH_BR_BANK_LIST,
  payload: { endpoint: 'finance/brasilBankList/', method: 'get', useAPIS: true },
});

export const fetchBRAddressesList = (
  postalCode: string,
): RequestAction<BrazilianAddress | BrazilianAddress[]> => ({
  type: FINANCE_FETCH_BR_ADDRESS_AUTOCOMPLETE,
  payload: {
    endpoint: `finance/getAddressByZipCode/?zip=${encodeURIComponent(postalCode)}`,
    method: 'get',
    useAPIS: true,
    allowMultiple: true,
  },
});
