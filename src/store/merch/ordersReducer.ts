import { combineReducers } from '@/core/store/combineReducers';
import { createFetchingReducer, createReducer, on } from '@/core/store/reducerToolkit';
import { cancellation, orderDetails, ordersPage, receipt, savedOrder } from '@/store/merch/merchRequests';
import type { MerchOrder } from '@/store/merch/types';

const replace = (orders: MerchOrder[], changed: MerchOrder): MerchOrder[] =>
  orders.some(({ id }) => id === changed.id)
    ? orders.map((order) => (order.id === changed.id ? changed : order))
    : orders;

/** An order that is listed already keeps its place: it may have been opened before its page came. */
const append = (orders: MerchOrder[], page: MerchOrder[]): MerchOrder[] => [
  ...new Map([...orders, ...page].map((order) => [order.id, order])).values(),
];

export const orders = combineReducers({
  fetchStatus: createFetchingReducer([ordersPage, cancellation, receipt]),
  /** The last page that has come. */
  page: createReducer<number>(
    1,
    on(ordersPage, (state, { orders: found }, { page }) => (page === 1 || found.length ? page : state)),
  ),
  list: createReducer<MerchOrder[]>(
    [],
    on(ordersPage, (state, { orders: found }, { page }) => (page === 1 ? found : append(state, found))),
    on([cancellation, receipt], replace),
    on(savedOrder, (state, changed, { id }) => (id ? replace(state, changed) : state)),
    on(orderDetails, (state, fetched) => append(state, [fetched])),
  ),
});
