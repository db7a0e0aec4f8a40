import { tellEnding } from '@/store/changes/changeActions';
import { defineChange } from '@/store/changes/defineChange';
import {
  accountUpdate,
  cardUpdate,
  chosenUpdate,
  fetchAccountExtended,
  fetchAll,
  paypalUpdate,
  requisitesOf,
  updateAccountExtended,
} from '@/store/financeNew/financeActions';
import {
  ruSelfEmployed_checkStatus,
  ruSelfEmployed_sendRequest,
} from '@/store/financeNew/ruSelfemployedActions';
import { getFinanceAccountFetchStatus } from '@/store/financeNew/selectors';
import { tellNotSaved } from '@/store/financeNew/tellNotSaved';
import { RU_FNS_STATUS, type FinanceAccount, type PayoutMethod } from '@/store/financeNew/types';
import { tellSeen } from '@/store/net/tellSeen';
import type { AppThunk, RootState } from '@/store/types';
import * as unfinishedWork from '@/store/unfinished/unfinishedWork';

/** How the shop is paid: its money must not go elsewhere than the app says. */
const finances = {
  read: () => fetchAll(),
  isBeingRead: (state: RootState) => getFinanceAccountFetchStatus(state).isLoading,
};

export const methodChoice = defineChange({
  name: 'payout method',
  send: chosenUpdate,
  mark: (method: PayoutMethod) => method,
  find: ({ types }, method) => types?.chosenType === method,
  ...finances,
});

const SHOWN_DIGITS = 4;

export const cardEntry = defineChange({
  name: 'card',
  send: cardUpdate,
  // Nothing else of a card stays on the phone.
  mark: ({ number }: Parameters<typeof cardUpdate>[0]) => number.slice(-SHOWN_DIGITS),
  find: ({ types }, digits) => types?.chosenType === 'card' && types.card?.endsWith(digits),
  ...finances,
});

/** The address that is being typed. */
export const PAYPAL_WORK = 'PayPal address';

export const paypalEntry = defineChange({
  name: 'PayPal address',
  send: paypalUpdate,
  mark: (address: string) => address,
  find: ({ types }, address) => types?.chosenType === 'paypal' && types.paypal === address,
  after:
    ({ status }) =>
    (dispatch) =>
      void (status === 'done' && dispatch(unfinishedWork.forget(PAYPAL_WORK))),
  ...finances,
});

/** Lists are sent together with the rest, and come back in a form of their own. */
const holds = (held: FinanceAccount, sent: FinanceAccount) =>
  Object.entries(sent).every(
    ([name, value]) => typeof value === 'object' || String(held[name] ?? '') === String(value ?? ''),
  );

/** Also what was typed for another form of business: the shop has chosen this one. */
const forgetRequisites = (): AppThunk => (dispatch, getState) =>
  unfinishedWork
    .listSubjects(getState(), requisitesOf())
    .forEach((subject) => dispatch(unfinishedWork.forget(subject)));

export const requisitesEntry = defineChange({
  name: 'requisites',
  send: accountUpdate,
  mark: (account: FinanceAccount) => account,
  find: ({ requisites: held }, sent) => holds(held ?? {}, sent),
  after: ({ status }) => (status === 'done' ? forgetRequisites() : () => undefined),
  tell: (ending) =>
    tellSeen(() => (ending.status === 'refused' ? tellNotSaved(ending.error) : tellEnding(ending))),
  ...finances,
});

/** Of a Belarusian shop. */
export const tradeRegisterEntry = defineChange({
  name: 'trade register',
  send: updateAccountExtended,
  mark: (entry: FinanceAccount) => entry,
  read: fetchAccountExtended,
  find: holds,
});

const ASKED: (string | undefined)[] = [RU_FNS_STATUS.IN_PROGRESS, RU_FNS_STATUS.COMPLETED];

/** The wish of a self-employed shop to be bound to the tax service. */
export const bindingWish = defineChange({
  name: 'tax binding',
  send: ruSelfEmployed_sendRequest,
  mark: (taxNumber: string) => taxNumber,
  read: ruSelfEmployed_checkStatus,
  find: ({ request_status: status }) => ASKED.includes(status),
  // The form leads on by what the tax service says of it.
  after: () => (dispatch) => void dispatch(ruSelfEmployed_checkStatus()).catch(() => undefined),
});
