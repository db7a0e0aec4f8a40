import {
  FINANCE_ACCOUNT_AUTOCOMPLETE_APLLY,
  FINANCE_ACCOUNT_SET,
  FINANCE_WITHDRAW_CLEAN_LIMIT_ERROR,
} from '@/core/store/actionTypes';
import { encodeForm } from '@/core/request/encodeForm';
import { didSucceed, getFirstError } from '@/core/request/envelope';
import type { Outcome } from '@/core/store/types';
import { dialogs } from '@/platform/dialogs';
import { fetchDirectly } from '@/store/fetchDirectly';
import { CARD_LIMIT_REACHED } from '@/store/financeNew/cardLimitReached';
import {
  brazilianAddresses,
  brazilianBanks,
  card,
  financeRecord,
  historyPage,
  payoutMethod,
  paypal,
  requisites,
  requisitesSuggestions,
  tradeRegister,
  tradeRegisterUpdate,
  withdrawal,
} from '@/store/financeNew/financeRequests';
import { getFinanceAccount, isFinanceHistoryFetching } from '@/store/financeNew/selectors';
import { transactionsFetchLimit } from '@/store/financeNew/transactionsFetchLimit';
import type {
  FinanceAccount,
  FinanceAccountValue,
  FinanceResult,
  PayoutMethod,
} from '@/store/financeNew/types';
import { getShopAddressCity } from '@/store/shop/selectors';
import type { AppThunk } from '@/store/types';
import { workOf } from '@/store/unfinished/workOf';
import * as unfinishedWork from '@/store/unfinished/unfinishedWork';

type Answered = Promise<Outcome<FinanceResult> | undefined>;

/** The finance record with a page of history, or with its newest day only. A shop without a city has none. */
export const fetchAll =
  (withHistory = false): AppThunk<Answered> =>
  (dispatch, getState) => {
    const state = getState();
    if (!getShopAddressCity(state)) return Promise.resolve(undefined);
    // Only the latest question is answered: a page that somebody waits for comes with this one.
    const limit = withHistory || isFinanceHistoryFetching(state) ? transactionsFetchLimit : 1;
    const answer = fetchDirectly<FinanceResult>(state, 'finance/', { offset: 0, order: 'asc', limit });
    return dispatch(financeRecord.during(answer, { withHistory }));
  };

/** The page of history that begins after so many days. */
export const fetchAdditional =
  (offset: number): AppThunk<Answered> =>
  (dispatch, getState) => {
    if (!getShopAddressCity(getState())) return Promise.resolve(undefined);
    const query = encodeForm({ offset, order: 'asc', limit: transactionsFetchLimit });
    return dispatch(historyPage({ endpoint: `finance/?${query}` }, { offset }));
  };

export const cardUpdate = ({ number, card_holder }: { number: string; card_holder: string }) =>
  card({ endpoint: 'finance/addCard/', data: encodeForm({ number, card_holder }) });

export const paypalUpdate = (address: string) =>
  paypal({ endpoint: 'finance/addPaypal/', data: encodeForm({ paypal: address }) });

export const chosenUpdate = (method: PayoutMethod) =>
  payoutMethod({ endpoint: 'finance/changeWithdrawalMethod/', data: encodeForm({ method }) });

/** Asks for a payout. A refusal is told at once; a card that takes no more has a screen of its own for it. */
export const withdrawSum =
  (sum: string): AppThunk<Answered> =>
  async (dispatch) => {
    const outcome = await dispatch(withdrawal({ endpoint: 'finance/withdraw/', data: encodeForm({ sum }) }));
    const error = didSucceed(outcome) ? undefined : getFirstError({ payload: outcome?.value });
    if (error && error.code !== CARD_LIMIT_REACHED) dialogs.alert(error.msg);
    return outcome;
  };

export const cleanWithdrawLimitError = () => ({ type: FINANCE_WITHDRAW_CLEAN_LIMIT_ERROR });

export const REQUISITES = 'requisites';

/** What was typed into the requisites of one form of business isn't sent with another. */
export const requisitesOf = (form?: string) => workOf({ name: REQUISITES }, form);

/** Changes a field of the requisites that a form of business asks for. */
export const accountSet =
  (key: string, value: FinanceAccountValue, form?: string): AppThunk =>
  (dispatch, getState) => {
    dispatch({ type: FINANCE_ACCOUNT_SET, payload: { key } });
    dispatch(unfinishedWork.keep(requisitesOf(form), { [key]: value }, getFinanceAccount(getState())));
  };

export const accountUpdate = (account: FinanceAccount) =>
  requisites({ endpoint: 'finance/addLegalInfo/', data: encodeForm(account) });

const SHORTEST_TERM = 3;

const SUGGESTION_ENDPOINTS: Record<string, string> = {
  bank: 'dictionary/autocompleteBankSuggestions/?term=',
  inn: 'dictionary/autocompleteOrganization/?inn=',
  legal_name: 'dictionary/autocompleteOrganizationSuggestions/?term=',
};

/** What the requisites may be, by a bank's or company's name or a tax number. Too short a text clears the list. */
export const accountAutocompleteFetch = (text: string, mode: string) => {
  const canAsk = Object.hasOwn(SUGGESTION_ENDPOINTS, mode) && text.length >= SHORTEST_TERM;
  // Without an endpoint the action goes to the reducer as it is.
  const endpoint = canAsk ? SUGGESTION_ENDPOINTS[mode] + encodeURIComponent(text) : '';
  return requisitesSuggestions({ endpoint, allowMultiple: true }, { mode });
};

/** Takes over the requisites of a chosen suggestion. */
export const accountAutocompleteApply =
  (data: FinanceAccount, form?: string): AppThunk =>
  (dispatch, getState) => {
    dispatch({ type: FINANCE_ACCOUNT_AUTOCOMPLETE_APLLY, payload: { data } });
    dispatch(unfinishedWork.keep(requisitesOf(form), data, getFinanceAccount(getState())));
  };

export const fetchAccountExtended = () =>
  tradeRegister({ endpoint: 'finance/getShopLegalInfo/', method: 'get' });

export const updateAccountExtended = (fields: FinanceAccount) =>
  tradeRegisterUpdate({ endpoint: 'finance/addShopLegalInfo/', data: encodeForm(fields) });

export const fetchBRBankList = () =>
  brazilianBanks({ endpoint: 'finance/brasilBankList/', method: 'get', useAPIS: true });

export const fetchBRAddressesList = (postalCode: string) =>
  brazilianAddresses({
    endpoint: `finance/getAddressByZipCode/?zip=${encodeURIComponent(postalCode)}`,
    method: 'get',
    useAPIS: true,
    allowMultiple: true,
  });
