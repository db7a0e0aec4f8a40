import {
  ORDERS_FETCH_ALL,
  ORDERS_FETCH_CUSTOMER_PHONE,
  ORDERS_FETCH_RECEIVER_PHONE,
  ORDERS_PRODUCT_QR_ADD,
  ORDERS_REMOVE,
  REGISTRATION_SUBMIT,
} from '@/core/store/actionTypes';
import { createReducer, fulfilled, type Handler } from '@/core/store/reducerToolkit';
import { getResult } from '@/core/request/envelope';
import { keepUnchanged } from '@/store/keepUnchanged';
import { ORDER_ANSWERS } from '@/store/ordersNew/orderAnswers';
import { SERVER_STATUS } from '@/store/ordersNew/orderConstants';
import { getExtracted } from '@/store/ordersNew/orderExtractMiddleware';
import { orderIdOf } from '@/store/ordersNew/orderIdOf';
import type { OrderProduct, OrderRecord, OrderUID } from '@/store/ordersNew/orderTypes';

type Orders = OrderRecord[];

const replaceAt = <T>(list: T[], index: number, value: T): T[] =>
  list.map((held, at) => (at === index ? value : held));

/** Changes the order of an id; without one, or when nothing changes, the list stays the same. */
function changeOrder(orders: Orders, id: unknown, change: (order: OrderRecord) => OrderRecord): Orders {
  const index = orders.findIndex((order) => order.id === id);
  const changed = index >= 0 && change(orders[index]);
  return changed && changed !== orders[index] ? replaceAt(orders, index, changed) : orders;
}

/**
 * The first page is the list, a further one goes to its end. An order comes once: the server may bring it again on a
 * later page when others have come in before it.
 */
const takePage: Handler<Orders> = (state, action) => {
  const extracted = getExtracted(action);
  if (!extracted) return state;
  const known = new Map(state.map((order) => [order.id, order]));
  const list = new Map(action.meta?.page === 1 ? [] : known);
  for (const order of extracted.orders ?? []) list.set(order.id, keepUnchanged(known.get(order.id), order));
  const orders = [...list.values()];
  const isSame = orders.length === state.length && orders.every((order, index) => order === state[index]);
  return isSame ? state : orders;
};

const takeOrder: Handler<Orders> = (state, action) => {
  const order = getExtracted(action)?.orders?.[0];
  if (!order) return state;
  if (state.some(({ id }) => id === order.id)) {
    return changeOrder(state, order.id, (held) => keepUnchanged(held, { ...held, ...order }));
  }
  const isAnnounced = action.meta?.forceOrder && order.status === SERVER_STATUS.NEW;
  return isAnnounced ? [order, ...state] : [...state, order];
};

const takePhone =
  (field: 'customerPhone' | 'receiverPhone'): Handler<Orders> =>
  (state, action) =>
    changeOrder(state, orderIdOf(action), (order) =>
      keepUnchanged(order, { ...order, [field]: getResult<string>(action) ?? '' }),
    );

const withCode = (product: OrderProduct, code: string): OrderProduct => ({
  ...product,
  code_nomenclature: [...(product.code_nomenclature ?? []), { code }],
});

/** The code's own id comes with the next answer that brings the order. */
const takeCode: Handler<Orders> = (state, action) => {
  const { order_item_id: line, code } = (action.meta ?? {}) as { order_item_id?: number; code?: string };
  return changeOrder(state, orderIdOf(action), (order) => {
    const index = order.mainProducts.findIndex((product) => product.order_item_id === line);
    if (index < 0 || line === undefined) return order;
    const { mainProducts } = order;
    return {
      ...order,
      mainProducts: replaceAt(mainProducts, index, withCode(mainProducts[index], code ?? '')),
    };
  });
};

/** The orders of the list, and those that were opened or announced since. */
export const items = createReducer<Orders>([], {
  [fulfilled(REGISTRATION_SUBMIT)]: () => [],
  [fulfilled(ORDERS_FETCH_ALL)]: takePage,
  ...fulfilled<Orders>(Object.keys(ORDER_ANSWERS), takeOrder),
  [ORDERS_REMOVE]: (state, { payload }) => {
    const id = (payload as OrderUID | undefined)?.id;
    return state.some((order) => order.id === id) ? state.filter((order) => order.id !== id) : state;
  },
  [fulfilled(ORDERS_PRODUCT_QR_ADD)]: takeCode,
  [fulfilled(ORDERS_FETCH_CUSTOMER_PHONE)]: takePhone('customerPhone'),
  [fulfilled(ORDERS_FETCH_RECEIVER_PHONE)]: takePhone('receiverPhone'),
});
