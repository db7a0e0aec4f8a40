import { combineReducers } from 'redux';

import {
  MERCH_FETCH_ORDER,
  MERCH_FETCH_ORDERS,
  MERCH_ORDER_CANCEL,
  MERCH_ORDER_CREATE_UPDATE,
  MERCH_ORDER_DELIVERED,
} from '@/core/store/actionTypes';
import { createFetchingReducer, createReducer, fulfilled, type Handler } from '@/core/store/reducerToolkit';
import { getResult } from '@/core/request/envelope';
import type { MerchOrder } from '@/store/merch/types';

export interface MerchOrdersResult {
  orders?: MerchOrder[];
}

const replace: Handler<MerchOrder[]> = (orders, action) => {
  const changed = getResult<MerchOrder>(action);
  if (!changed || !orders.some(({ id }) => id === changed.id)) return orders;
  return orders.map((order) => (order.id === changed.id ? changed : order));
};

/** An order that is listed already keeps its place: it may have been opened before its page came. */
const append = (orders: MerchOrder[], page: MerchOrder[]): MerchOrder[] => [
  ...new Map([...orders, ...page].map((order) => [order.id, order])).values(),
];

export const orders = combineReducers({
  fetchStatus: createFetchingReducer([MERCH_FETCH_ORDERS, MERCH_ORDER_CANCEL, MERCH_ORDER_DELIVERED]),
  /** The last page that has come. */
  page: createReducer<number>(1, {
    [fulfilled(MERCH_FETCH_ORDERS)]: (state, action) => {
      const page = action.meta?.page as number;
      const result = getResult<MerchOrdersResult>(action);
      return result && (page === 1 || result.orders?.length) ? page : state;
    },
  }),
  list: createReducer<MerchOrder[]>([], {
    [fulfilled(MERCH_FETCH_ORDERS)]: (state, action) => {
      const page = getResult<MerchOrdersResult>(action)?.orders;
      if (!page) return state;
      return action.meta?.page === 1 ? page : append(state, page);
    },
    ...fulfilled<MerchOrder[]>([MERCH_ORDER_CANCEL, MERCH_ORDER_DELIVERED], replace),
    [fulfilled(MERCH_ORDER_CREATE_UPDATE)]: (state, action) =>
      action.meta?.id ? replace(state, action) : state,
    [fulfilled(MERCH_FETCH_ORDER)]: (state, action) => {
      const fetched = getResult<MerchOrder>(action);
      if (!fetched?.id) return state;
      const known = state.find(({ id }) => id === fetched.id);
      return append(state, [{ ...known, ...fetched }]);
    },
  }),
});
