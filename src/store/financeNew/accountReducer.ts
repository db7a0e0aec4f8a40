import { combineReducers } from 'redux';

import { FINANCE_ACCOUNT_AUTOCOMPLETE_APLLY, FINANCE_ACCOUNT_SET } from '@/core/store/actionTypes';
import {
  createFetchingReducer,
  createReducer,
  createSubmitReducer,
  on,
  onAsked,
  onDone,
  onFailed,
} from '@/core/store/reducerToolkit';
import type { AppAction } from '@/core/store/types';
import {
  financeRecord,
  requisites,
  requisitesSuggestions,
  tradeRegister,
  tradeRegisterUpdate,
  withdrawal,
} from '@/store/financeNew/financeRequests';
import type {
  AccountSuggestion,
  AccountUpdateStatus,
  FinanceAccount,
  FinanceAccountValue,
} from '@/store/financeNew/types';

const NO_REQUISITES: FinanceAccount = {
  legal_name: '',
  rs: '',
  bank: '',
  bik: '',
  ks: '',
  inn: '',
  ogrn: '',
  kpp: '',
  legaladdress: '',
  mailaddress: '',
  face: '',
  nds: '0',
  nao: 0,
};

const PASSPORT = '1';

/** Both copies of the requisites follow what the server stores. */
const stored = on([financeRecord, requisites], (state: FinanceAccount, { requisites: account }) => {
  if (!account) return state;
  const lacksType = 'document_type' in account && !account.document_type;
  return lacksType ? { ...account, document_type: PASSPORT } : account;
});

const fieldOf = (action: AppAction) => action.payload as { key: string; value: FinanceAccountValue };

const IDLE: AccountUpdateStatus = { isFetching: false, hasError: false, isSuccessful: false };

export interface AccountSuggestions {
  /** The field that the suggestions are for. */
  mode: string;
  items: AccountSuggestion[];
}

const NO_SUGGESTIONS: AccountSuggestions = { mode: '', items: [] };

const noSuggestions = () => NO_SUGGESTIONS;

export const account = combineReducers({
  fetchStatus: createFetchingReducer([financeRecord, tradeRegister]),
  updateStatus: createSubmitReducer<AccountUpdateStatus>([withdrawal, tradeRegisterUpdate], {
    ...onAsked(requisites, () => ({ ...IDLE, isFetching: true })),
    ...onDone(requisites, () => ({ ...IDLE, isSuccessful: true })),
    ...onFailed(requisites, (_state, error) => ({
      ...IDLE,
      hasError: true,
      errorsFields: { ...error?.fields },
    })),
    ...on(financeRecord, () => IDLE),
    [FINANCE_ACCOUNT_SET]: (state, action) => ({
      ...state,
      hasError: false,
      ...(state.errorsFields && {
        errorsFields: { ...state.errorsFields, [fieldOf(action).key]: '' },
      }),
    }),
  }),
  /** As the server holds them. */
  basicValue: createReducer<FinanceAccount>(NO_REQUISITES, stored),
  /** As they are being edited. */
  value: createReducer<FinanceAccount>(NO_REQUISITES, stored, {
    [FINANCE_ACCOUNT_SET]: (state, action) => ({ ...state, [fieldOf(action).key]: fieldOf(action).value }),
    [FINANCE_ACCOUNT_AUTOCOMPLETE_APLLY]: (state, action) => ({
      ...state,
      ...(action.payload as { data: FinanceAccount }).data,
    }),
  }),
  autocomplete: createReducer<AccountSuggestions>(
    NO_SUGGESTIONS,
    on(requisitesSuggestions, (_state, found, { mode }) => ({ mode, items: [found].flat() })),
    onFailed(requisitesSuggestions, noSuggestions),
    onAsked(financeRecord, noSuggestions),
    {
      // Comes without a suffix when the text was too short to ask.
      [requisitesSuggestions.type]: noSuggestions,
      [FINANCE_ACCOUNT_AUTOCOMPLETE_APLLY]: noSuggestions,
    },
  ),
  extendedFields: createReducer<FinanceAccount>(
    {},
    on(tradeRegister, (_state, fields) => fields),
  ),
});
