import { combineReducers } from '@/core/store/combineReducers';
import { ORDERS_LIMIT_HIDE, REHYDRATE } from '@/core/store/actionTypes';
import { createReducer, onAnswer, take } from '@/core/store/reducerToolkit';
import type { AppAction } from '@/core/store/types';
import { kept, ofUser } from '@/core/store/slice';
import { statusChange } from '@/store/ordersNew/orderRequests';
import { raisedLimit } from '@/store/ordersLimit/ordersLimitRequests';
import { SESSIONS } from '@/store/sessionRequests';

/** By so many orders the limit goes up, as the user is told. */
const RAISE = 5;

const reduce = combineReducers({
  limit: combineReducers({
    /** Orders that the shop may still take; 0 once the limit is reached. */
    value: createReducer<number>(
      9999,
      onAnswer(raisedLimit, (state, answer) => answer?.value ?? state + RAISE),
      take(SESSIONS, ({ limits }) => limits),
      take(statusChange, ({ limits }) => limits),
    ),
  }),
  /** Unix seconds at which the notice was put away; 1 means never. */
  wasHidden: createReducer<number>(1, {
    [ORDERS_LIMIT_HIDE]: (_state, { payload }) => payload as number,
    [REHYDRATE]: (state, { payload }) =>
      (payload as { ordersLimit?: { wasHidden?: number } } | undefined)?.ordersLimit?.wasHidden || state,
  }),
});

export type OrdersLimitState = ReturnType<typeof reduce>;

/** A restore always makes a new record: an unchanged one would be replaced whole, with the limit of the last run. */
const reducer = (state: OrdersLimitState | undefined, action: AppAction): OrdersLimitState =>
  action.type === REHYDRATE ? { ...reduce(state, action) } : reduce(state, action);

export const ordersLimit = kept(ofUser(reducer));
