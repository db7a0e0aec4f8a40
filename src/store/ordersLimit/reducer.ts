import { combineReducers } from 'redux';

import { ORDERS_LIMIT_ADD, ORDERS_LIMIT_HIDE, ORDERS_STATUS_SAVE, REHYDRATE } from '@/core/store/actionTypes';
import { createReducer, createSubmitReducer } from '@/core/store/reducerToolkit';
import type { AppAction } from '@/core/store/types';
import { SESSION_TYPES } from '@/store/sessionTypes';
import { takeNumber } from '@/store/take';

const reduce = combineReducers({
  limit: combineReducers({
    updateStatus: createSubmitReducer(ORDERS_LIMIT_ADD),
    /** Orders that the shop may still take; 0 once the limit is reached. */
    value: createReducer<number>(9999, {
      ...takeNumber([ORDERS_LIMIT_ADD], 'value'),
      ...takeNumber([...SESSION_TYPES, ORDERS_STATUS_SAVE], 'limits'),
    }),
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
export const ordersLimit = (state: OrdersLimitState | undefined, action: AppAction): OrdersLimitState =>
  action.type === REHYDRATE ? { ...reduce(state, action) } : reduce(state, action);
