import { combineReducers } from '@/core/store/combineReducers';
import { FINANCE_ACCOUNT_AUTOCOMPLETE_APLLY, FINANCE_ACCOUNT_SET } from '@/core/store/actionTypes';
import {
  createFetchingReducer,
  createReducer,
  createSubmitReducer,
  on,
  onAsked,
  onDone,
  onFailed,
  take,
} from '@/core/store/reducerToolkit';
import {
  financeRecord,
  requisites,
  requisitesSuggestions,
  tradeRegister,
  tradeRegisterUpdate,
  withdrawal,
} from '@/store/financeNew/financeRequests';
import type { AccountSuggestion, AccountUpdateStatus, FinanceAccount } from '@/store/financeNew/types';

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

const stored = [financeRecord, requisites];

const withDocumentType = (account: FinanceAccount): FinanceAccount =>
  'document_type' in account && !Number(account.document_type)
    ? { ...account, document_type: PASSPORT }
    : account;

const IDLE: AccountUpdateStatus = { isFetching: false, hasError: false, isSuccessful: false };

/** What the server said of a field no longer holds once the field is changed. */
const forgetErrors = (
  { errorsFields, ...state }: AccountUpdateStatus,
  names: string[],
): AccountUpdateStatus => ({
  ...state,
  hasError: false,
  ...(errorsFields && {
    errorsFields: { ...errorsFields, ...Object.fromEntries(names.map((name) => [name, ''])) },
  }),
});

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
      ...(error?.entries && { errorsEntries: error.entries }),
    })),
    ...on(financeRecord, () => IDLE),
    [FINANCE_ACCOUNT_SET]: (state, { payload }) => forgetErrors(state, [(payload as { key: string }).key]),
    [FINANCE_ACCOUNT_AUTOCOMPLETE_APLLY]: (state, { payload }) =>
      forgetErrors(state, Object.keys((payload as { data: FinanceAccount }).data)),
  }),
  /** As the server holds them. */
  basicValue: createReducer<FinanceAccount>(
    NO_REQUISITES,
    take(stored, ({ requisites: account }) => account),
  ),
  /** As the form begins with them. What is typed there is no requisite of the shop yet. */
  value: createReducer<FinanceAccount>(
    NO_REQUISITES,
    take(stored, ({ requisites: account }) => account && withDocumentType(account)),
  ),
  autocomplete: createReducer<AccountSuggestions>(
    NO_SUGGESTIONS,
    on(requisitesSuggestions, (_state, found, { mode }) => ({ mode, items: found })),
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
