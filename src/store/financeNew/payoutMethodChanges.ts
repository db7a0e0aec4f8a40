import { defineChange } from '@/store/changes/defineChange';
import { cardUpdate, chosenUpdate, fetchAll, paypalUpdate } from '@/store/financeNew/financeActions';
import {
  ruSelfEmployed_checkStatus,
  ruSelfEmployed_sendRequest,
} from '@/store/financeNew/ruSelfemployedActions';
import {
  getFinanceAccountFetchStatus,
  getFinanceCard,
  getFinanceChosen,
  getFinancePaypal,
} from '@/store/financeNew/selectors';
import { RU_FNS_STATUS, type FinanceResult, type PayoutMethod } from '@/store/financeNew/types';
import type { RootState } from '@/store/types';
import * as unfinishedWork from '@/store/unfinished/unfinishedWork';

/** How the shop is paid: its money must not go elsewhere than the app says. */
const finances = {
  read: () => fetchAll(),
  isBeingRead: (state: RootState) => getFinanceAccountFetchStatus(state).isLoading,
};

const SHOWN_DIGITS = 4;
const lastDigits = (card?: string | null) => (card ?? '').slice(-SHOWN_DIGITS);

interface Methods {
  chosen: string;
  digits: string;
  /** Of the card: the marketplace never shows it. */
  holder?: string;
  paypal: string;
}

const methods = {
  ...finances,
  record: ({ types }: FinanceResult): Methods | null | undefined =>
    types && {
      chosen: types.chosenType ?? '',
      digits: lastDigits(types.card),
      paypal: types.paypal ?? '',
    },
  held: (state: RootState): Methods => ({
    chosen: getFinanceChosen(state),
    digits: lastDigits(getFinanceCard(state)),
    paypal: getFinancePaypal(state),
  }),
};

export const methodChoice = defineChange({
  ...methods,
  name: 'payout method',
  wish: (chosen: PayoutMethod) => ({ chosen }),
  send: (method) => chosenUpdate(method),
});

export const cardEntry = defineChange({
  ...methods,
  name: 'card',
  // Nothing else of a card stays on the phone.
  mark: ({ number }: Parameters<typeof cardUpdate>[0]) => lastDigits(number),
  wish: (digits) => ({ chosen: 'card', digits, holder: 'as typed' }),
  send: (card) => cardUpdate(card),
});

/** The address that is being typed. */
export const PAYPAL_WORK = 'PayPal address';

export const paypalEntry = defineChange({
  ...methods,
  name: 'PayPal address',
  wish: (paypal: string) => ({ chosen: 'paypal', paypal }),
  send: (address) => paypalUpdate(address),
  after:
    ({ status }) =>
    (dispatch) =>
      void (status === 'done' && dispatch(unfinishedWork.forget(PAYPAL_WORK))),
});

const { IN_PROGRESS, COMPLETED } = RU_FNS_STATUS;

/** The wish of a self-employed shop to be bound to the tax service. */
export const bindingWish = defineChange({
  name: 'tax binding',
  send: (taxNumber: string) => ruSelfEmployed_sendRequest(taxNumber),
  read: ruSelfEmployed_checkStatus,
  // A shop that has lost its binding has an earlier wish, which was granted.
  note: ({ request_status: status }) => status,
  find: ({ request_status: status }, _taxNumber, before) =>
    status !== before && (status === IN_PROGRESS || status === COMPLETED),
  // The form leads on by what the tax service says of it.
  after: () => (dispatch) => void dispatch(ruSelfEmployed_checkStatus()).catch(() => undefined),
});
