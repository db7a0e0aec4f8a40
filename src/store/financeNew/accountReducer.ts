import { combineReducers } from 'redux';

import {
  FINANCE_ACCOUNT_AUTOCOMPLETE_APLLY,
  FINANCE_ACCOUNT_AUTOCOMPLETE_FETCH,
  FINANCE_ACCOUNT_EXTENDED_FETCH,
  FINANCE_ACCOUNT_EXTENDED_UPDATE,
  FINANCE_ACCOUNT_SET,
  FINANCE_ACCOUNT_UPDATE,
  FINANCE_FETCH,
  FINANCE_WITHDRAW,
} from '@/core/store/actionTypes';
import {
  createFetchingReducer,
  createReducer,
  createSubmitReducer,
  fulfilled,
  type HandlerTable,
  pending,
  rejected,
} from '@/core/store/reducerToolkit';
import { getFirstError, getResult } from '@/core/request/envelope';
import type { AppAction } from '@/core/store/types';
import type {
  AccountSuggestion,
  AccountUpdateStatus,
  FinanceAccount,
  FinanceAccountValue,
  FinanceResult,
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

function takeRequisites(state: FinanceAccount, action: AppAction): FinanceAccount {
  const requisites = getResult<FinanceResult>(action)?.requisites;
  if (!requisites) return state;
  const lacksType = 'document_type' in requisites && !requisites.document_type;
  return lacksType ? { ...requisites, document_type: PASSPORT } : requisites;
}

/** Both copies of the requisites follow what the server stores. */
const stored: HandlerTable<FinanceAccount> = {
  ...fulfilled([FINANCE_FETCH, FINANCE_ACCOUNT_UPDATE], takeRequisites),
};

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
  fetchStatus: createFetchingReducer([FINANCE_FETCH, FINANCE_ACCOUNT_EXTENDED_FETCH]),
  updateStatus: createSubmitReducer<AccountUpdateStatus>(
    [FINANCE_WITHDRAW, FINANCE_ACCOUNT_EXTENDED_UPDATE],
    {
      [pending(FINANCE_ACCOUNT_UPDATE)]: () => ({ ...IDLE, isFetching: true }),
      [fulfilled(FINANCE_ACCOUNT_UPDATE)]: () => ({ ...IDLE, isSuccessful: true }),
      [rejected(FINANCE_ACCOUNT_UPDATE)]: (_state, action) => ({
        ...IDLE,
        hasError: true,
        errorsFields: { ...getFirstError(action)?.fields },
      }),
      [fulfilled(FINANCE_FETCH)]: (state, action) => (getResult(action) ? IDLE : state),
      [FINANCE_ACCOUNT_SET]: (state, action) => ({
        ...state,
        hasError: false,
        ...(state.errorsFields && {
          errorsFields: { ...state.errorsFields, [fieldOf(action).key]: '' },
        }),
      }),
    },
  ),
  /** As the server holds them. */
  basicValue: createReducer<FinanceAccount>(NO_REQUISITES, stored),
  /** As they are being edited. */
  value: createReducer<FinanceAccount>(NO_REQUISITES, {
    ...stored,
    [FINANCE_ACCOUNT_SET]: (state, action) => ({ ...state, [fieldOf(action).key]: fieldOf(action).value }),
    [FINANCE_ACCOUNT_AUTOCOMPLETE_APLLY]: (state, action) => ({
      ...state,
      ...(action.payload as { data: FinanceAccount }).data,
    }),
  }),
  autocomplete: createReducer<AccountSuggestions>(NO_SUGGESTIONS, {
    [fulfilled(FINANCE_ACCOUNT_AUTOCOMPLETE_FETCH)]: (state, action) => {
      const found = getResult<AccountSuggestion | AccountSuggestion[]>(action);
      return found ? { mode: String(action.meta?.mode), items: [found].flat() } : state;
    },
    [rejected(FINANCE_ACCOUNT_AUTOCOMPLETE_FETCH)]: noSuggestions,
    // Comes without a suffix when the text was too short to ask.
    [FINANCE_ACCOUNT_AUTOCOMPLETE_FETCH]: noSuggestions,
    [FINANCE_ACCOUNT_AUTOCOMPLETE_APLLY]: noSuggestions,
    [pending(FINANCE_FETCH)]: noSuggestions,
  }),
  extendedFields: createReducer<FinanceAccount>(
    {},
    {
      [fulfilled(FINANCE_ACCOUNT_EXTENDED_FETCH)]: (state, action) =>
        getResult<FinanceAccount>(action) ?? state,
    },
  ),
});
