import { combineReducers } from 'redux';

import {
  AUTH_CHECK,
  AUTH_LOGIN,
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
import {
  createExtractor,
  createFetchingReducer,
  createReducer,
  createSubmitReducer,
  fulfilled,
  rejected,
} from '@/core/store/reducerToolkit';
import { getFirstError, getResult } from '@/core/request/envelope';
import type { AppAction } from '@/core/store/types';
import { account } from '@/store/financeNew/accountReducer';
import { CARD_LIMIT_REACHED } from '@/store/financeNew/cardLimitReached';
import { ruSelfemployed } from '@/store/financeNew/ruSelfemployedReducer';
import { transactionsFetchLimit } from '@/store/financeNew/transactionsFetchLimit';
import type {
  BrazilianAddress,
  BrazilianBank,
  FinanceDetails,
  FinanceHistoryDay,
  FinanceRestriction,
  FinanceResult,
  PaymentType,
  PayoutMethod,
} from '@/store/financeNew/types';

interface FinanceHistory {
  isFull: boolean;
  items: FinanceHistoryDay[];
}

const FIGURES = [
  'balance',
  'withdrawLimit',
  'frozenBalance',
  'earnedPerMonth',
  'deposit',
  'for_withdraw',
  'is_marketplace',
  'weekly_payment',
  'weekly_additional_payment',
  'monthly_payment',
  'promocode_balance',
] as const;

const resultOf = (action: AppAction) => getResult<FinanceResult>(action);

/** The shop's money: how it is paid out, what it holds and what has been paid. */
export const financeNew = combineReducers({
  account,
  card: combineReducers({
    status: createSubmitReducer(FINANCE_CARD_UPDATE),
    value: createReducer<string>('', {
      ...fulfilled<string>([AUTH_CHECK, AUTH_LOGIN, FINANCE_CARD_UPDATE], createExtractor(['card_number'])),
      [fulfilled(FINANCE_FETCH)]: createExtractor(['types', 'card']),
    }),
    hasReachedLimit: createReducer<boolean>(false, {
      [fulfilled(FINANCE_FETCH)]: createExtractor(['types', 'totalLimitReached']),
    }),
  }),
  chosen: createReducer<PayoutMethod | ''>(
    '',
    fulfilled<PayoutMethod | ''>(
      [FINANCE_FETCH, FINANCE_CARD_UPDATE, FINANCE_PAYPAL_UPDATE, FINANCE_CHOSEN_UPDATE],
      createExtractor(['types', 'chosenType']),
    ),
  ),
  paypal: combineReducers({
    status: createSubmitReducer(FINANCE_PAYPAL_UPDATE),
    value: createReducer<string>(
      '',
      fulfilled<string>([FINANCE_FETCH, FINANCE_PAYPAL_UPDATE], createExtractor(['types', 'paypal'])),
    ),
  }),
  details: createReducer<FinanceDetails>(
    {
      balance: '0.00',
      withdrawLimit: 0,
      frozenBalance: '0.00',
      earnedPerMonth: '0.00',
      withdrawalCardLimitError: false,
      deposit: '',
      for_withdraw: '0',
      is_marketplace: false,
      weekly_payment: 0,
      weekly_additional_payment: 0,
      monthly_payment: 0,
      promocode_balance: 0,
    },
    {
      ...fulfilled<FinanceDetails>([FINANCE_FETCH, FINANCE_WITHDRAW], (state, action) => {
        const result = resultOf(action);
        if (!result) return state;
        return { ...state, ...Object.fromEntries(FIGURES.map((name) => [name, result[name]])) };
      }),
      [rejected(FINANCE_WITHDRAW)]: (state, action) =>
        getFirstError(action)?.code === CARD_LIMIT_REACHED
          ? { ...state, withdrawalCardLimitError: true }
          : state,
      [FINANCE_WITHDRAW_CLEAN_LIMIT_ERROR]: (state) => ({ ...state, withdrawalCardLimitError: false }),
    },
  ),
  history: createReducer<FinanceHistory>(
    { isFull: false, items: [] },
    {
      ...fulfilled<FinanceHistory>([FINANCE_FETCH, FINANCE_WITHDRAW], (state, action) => {
        const items = resultOf(action)?.history;
        return items ? { isFull: false, items } : state;
      }),
      [fulfilled(FINANCE_FETCH_ADDITIONAL)]: (state, action) => {
        const page = resultOf(action)?.history;
        if (!page) return state;
        return { isFull: page.length !== transactionsFetchLimit, items: [...state.items, ...page] };
      },
    },
  ),
  restriction: createReducer<FinanceRestriction>(
    { descText: '', isActive: false },
    {
      [fulfilled(FINANCE_FETCH)]: (state, action) => {
        const restriction = resultOf(action)?.restriction;
        return restriction && Object.keys(restriction).length > 0 ? restriction : state;
      },
    },
  ),
  paymentTypes: createReducer<PaymentType[]>([], {
    [fulfilled(FINANCE_FETCH)]: (state, action) =>
      resultOf(action)?.paymentScreens?.map(({ business_form: form, ...screen }) => ({
        ...screen,
        ...(form != null && { business_form: String(form) }),
      })) ?? state,
  }),
  brBankList: combineReducers({
    fetchStatus: createFetchingReducer(FINANCE_FETCH_BR_BANK_LIST),
    items: createReducer<BrazilianBank[]>([], {
      [fulfilled(FINANCE_FETCH_BR_BANK_LIST)]: (state, action) => {
        const banks = getResult<BrazilianBank[]>(action);
        return banks?.length ? banks : state;
      },
    }),
  }),
  brAddressAutocomplete: combineReducers({
    fetchStatus: createFetchingReducer(FINANCE_FETCH_BR_ADDRESS_AUTOCOMPLETE),
    items: createReducer<BrazilianAddress[]>([], {
      [fulfilled(FINANCE_FETCH_BR_ADDRESS_AUTOCOMPLETE)]: (_state, action) =>
        [getResult<BrazilianAddress | BrazilianAddress[]>(action) ?? []].flat(),
    }),
  }),
  ruSelfemployed,
  euPartnershipCountries: createReducer<Record<string, string>>(
    {},
    {
      [fulfilled(FINANCE_FETCH)]: (state, action) => {
        const countries = resultOf(action)?.eu_partnership_countries;
        return countries ? { ...(countries as Record<string, string>) } : state;
      },
    },
  ),
});
