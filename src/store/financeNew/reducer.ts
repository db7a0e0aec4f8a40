import { countSent } from '@/core/answers/readers';
import { combineReducers } from '@/core/store/combineReducers';
import { FINANCE_WITHDRAW_CLEAN_LIMIT_ERROR } from '@/core/store/actionTypes';
import {
  createFetchingReducer,
  createReducer,
  createSubmitReducer,
  on,
  onAnswer,
  onAsked,
  onFailed,
  take,
} from '@/core/store/reducerToolkit';
import { ofBranch } from '@/core/store/slice';
import { account } from '@/store/financeNew/accountReducer';
import { CARD_LIMIT_REACHED } from '@/store/financeNew/cardLimitReached';
import {
  brazilianAddresses,
  brazilianBanks,
  card,
  financeRecord,
  historyPage,
  payoutMethod,
  paypal,
  withdrawal,
} from '@/store/financeNew/financeRequests';
import { ruSelfemployed } from '@/store/financeNew/ruSelfemployedReducer';
import { transactionsFetchLimit } from '@/store/financeNew/transactionsFetchLimit';
import {
  FIGURES,
  type BrazilianAddress,
  BrazilianBank,
  FinanceDetails,
  FinanceHistoryDay,
  FinanceRestriction,
  PaymentType,
  PayoutMethod,
} from '@/store/financeNew/types';
import { KNOWN_USERS } from '@/store/sessionRequests';

interface FinanceHistory {
  isFull: boolean;
  items: FinanceHistoryDay[];
}

interface HistoryFetchStatus {
  isLoading: boolean;
  /** Nobody has read it since that failed. */
  isMissing?: boolean;
}

/** The shop's money: how it is paid out, what it holds and what has been paid. */
const reducer = combineReducers({
  account,
  card: combineReducers({
    status: createSubmitReducer(card),
    value: createReducer<string>(
      '',
      take(KNOWN_USERS, ({ card_number }) => card_number),
      take(card, ({ card_number }) => card_number),
      take(financeRecord, ({ types }) => types?.card),
    ),
    hasReachedLimit: createReducer<boolean>(
      false,
      take(financeRecord, ({ types }) => types?.totalLimitReached),
    ),
  }),
  chosen: createReducer<PayoutMethod | ''>(
    '',
    take([financeRecord, card, paypal, payoutMethod], ({ types }) => types?.chosenType),
  ),
  paypal: combineReducers({
    status: createSubmitReducer(paypal),
    value: createReducer<string>(
      '',
      take([financeRecord, paypal], ({ types }) => types?.paypal),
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
      weekly_payment: '0',
      weekly_additional_payment: '0',
      monthly_payment: '0',
      promocode_balance: '0',
    },
    on([financeRecord, withdrawal], (state, answer) => ({
      ...state,
      ...Object.fromEntries(FIGURES.map((name) => [name, answer[name] ?? undefined])),
    })),
    onFailed(withdrawal, (state, error) =>
      error?.code === CARD_LIMIT_REACHED ? { ...state, withdrawalCardLimitError: true } : state,
    ),
    { [FINANCE_WITHDRAW_CLEAN_LIMIT_ERROR]: (state) => ({ ...state, withdrawalCardLimitError: false }) },
  ),
  /** Of the days that a screen shows. The newest day alone doesn't count. */
  historyFetchStatus: createFetchingReducer<HistoryFetchStatus>(
    historyPage,
    Object.assign(
      {},
      onAsked(financeRecord, (state: HistoryFetchStatus, { withHistory }) =>
        withHistory ? { ...state, isLoading: true } : state,
      ),
      onAnswer(financeRecord, (state: HistoryFetchStatus, answer, { withHistory }) => ({
        isLoading: false,
        isMissing: withHistory ? !answer?.history : state.isMissing,
      })),
      onFailed(financeRecord, () => ({ isLoading: false, isMissing: true })),
    ),
  ),
  history: createReducer<FinanceHistory>(
    { isFull: false, items: [] },
    on([financeRecord, withdrawal], (state, { history }) => {
      if (!history) return state;
      // The answer may be of the newest day only, or come behind a further page.
      const oldest = history.at(-1)?.date ?? 0;
      // Behind a page that doesn't reach what is held, days would be missing without a sign of it.
      const isJoined = history.length === 1 || state.items.some(({ date }) => date === oldest);
      const older = isJoined ? state.items.filter(({ date }) => date < oldest) : [];
      return { isFull: state.isFull && older.length > 0, items: [...history, ...older] };
    }),
    on(historyPage, (state, { history }, { offset }) => {
      // The days may have come already, or the history may have begun anew meanwhile.
      if (!history || offset !== state.items.length) return state;
      // A day that couldn't be read isn't counted: the next page then begins with one of this one's.
      const held = new Set(state.items.map(({ date }) => date));
      const added = history.filter(({ date }) => !held.has(date));
      return { isFull: countSent(history) !== transactionsFetchLimit, items: [...state.items, ...added] };
    }),
  ),
  restriction: createReducer<FinanceRestriction>(
    { descText: '', isActive: false },
    take(financeRecord, ({ restriction }) => restriction),
  ),
  paymentTypes: createReducer<PaymentType[]>(
    [],
    take(financeRecord, ({ paymentScreens }) => paymentScreens),
  ),
  brBankList: combineReducers({
    fetchStatus: createFetchingReducer(brazilianBanks),
    items: createReducer<BrazilianBank[]>(
      [],
      on(brazilianBanks, (state, banks) => (banks.length > 0 ? banks : state)),
    ),
  }),
  brAddressAutocomplete: combineReducers({
    fetchStatus: createFetchingReducer(brazilianAddresses),
    items: createReducer<BrazilianAddress[]>(
      [],
      onAnswer(brazilianAddresses, (_state, found) => found ?? []),
    ),
  }),
  ruSelfemployed,
  euPartnershipCountries: createReducer<Record<string, string>>(
    {},
    take(financeRecord, ({ eu_partnership_countries: countries }) => countries),
  ),
});

export const financeNew = ofBranch(reducer);
