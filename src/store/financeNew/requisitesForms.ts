import { tellEnding } from '@/store/changes/changeActions';
import { holds } from '@/store/changes/holds';
import {
  accountUpdate,
  fetchAccountExtended,
  fetchAll,
  REQUISITES,
  requisitesOf,
  updateAccountExtended,
} from '@/store/financeNew/financeActions';
import { listSentFounders, prepareRequisites } from '@/store/financeNew/prepareRequisites';
import {
  getFinanceAccount,
  getFinanceAccountExtendedFields,
  getFinanceAccountFetchStatus,
} from '@/store/financeNew/selectors';
import { tellNotSaved } from '@/store/financeNew/tellNotSaved';
import type { FinanceAccount } from '@/store/financeNew/types';
import { tellSeen } from '@/store/net/tellSeen';
import { isKZCountry } from '@/store/shop/countrySelectors';
import type { AppThunk } from '@/store/types';
import { defineForm } from '@/store/unfinished/defineForm';
import { forget, listSubjects } from '@/store/unfinished/unfinishedWork';

const KAZAKH_COMPANY = '2';

/** Also what was typed for another form of business: the shop has chosen this one. */
const forgetOthers = (): AppThunk => (dispatch, getState) =>
  listSubjects(getState(), requisitesOf()).forEach((subject) => dispatch(forget(subject)));

/** The bank account that a shop is paid to, as a form of business asks for it. */
export const requisitesForm = defineForm({
  name: REQUISITES,
  read: () => fetchAll(),
  record: (state, _businessForm: string | undefined) => getFinanceAccount(state),
  isBeingRead: (state) => getFinanceAccountFetchStatus(state).isLoading,
  isReached: (held, wish, name) => holds(held[name], name === 'founders' ? asSent(held, wish) : wish[name]),
  send:
    (account, { about: businessForm }) =>
    (dispatch, getState) => {
      const hasFounders = isKZCountry(getState()) && businessForm === KAZAKH_COMPANY;
      return dispatch(accountUpdate(prepareRequisites(account, businessForm, hasFounders)));
    },
  after: ({ status }) => (status === 'done' ? forgetOthers() : () => undefined),
  tell: (ending) =>
    tellSeen(() => (ending.status === 'refused' ? tellNotSaved(ending.error) : tellEnding(ending))),
});

/** The founders come back as they were sent: the director with the account's own data. */
const asSent = (held: FinanceAccount, wish: FinanceAccount) =>
  listSentFounders({ ...held, ...wish }).map(({ founder }) => founder);

const NO_ENTRY: FinanceAccount = { trade_number: '', trade_date: '' };

/** A Belarusian shop's entry in the trade register, which is saved by itself. */
export const tradeRegisterForm = defineForm({
  name: 'trade register',
  read: fetchAccountExtended,
  record: (state): FinanceAccount => ({ ...NO_ENTRY, ...getFinanceAccountExtendedFields(state) }),
  send: (entry) => updateAccountExtended(entry),
});
