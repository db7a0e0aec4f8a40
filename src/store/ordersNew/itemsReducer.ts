import { ORDERS_FETCH_ALL, ORDERS_REMOVE } from '@/core/store/actionTypes';
import { createReducer, fulfilled, on, onDone, type Handler } from '@/core/store/reducerToolkit';
import { lay } from '@/core/answers/lay';
import { ORDER_ANSWERS } from '@/store/ordersNew/orderAnswers';
import { SERVER_STATUS } from '@/store/ordersNew/orderConstants';
import { getExtracted } from '@/store/ordersNew/orderExtractMiddleware';
import { customerPhone, newCode, receiverPhone } from '@/store/ordersNew/orderRequests';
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
  for (const order of extracted.orders ?? []) list.set(order.id, lay(known.get(order.id), order));
  const orders = [...list.values()];
  const isSame = orders.length === state.length && orders.every((order, index) => order === state[index]);
  return isSame ? state : orders;
};

const takeOrder: Handler<Orders> = (state, action) => {
  const order = getExtracted(action)?.orders?.[0];
  if (!order) return state;
  if (state.some(({ id }) => id === order.id)) {
    return changeOrder(state, order.id, (held) => lay(held, order));
  }
  const isAnnounced = action.meta?.forceOrder && order.status === SERVER_STATUS.NEW;
  return isAnnounced ? [order, ...state] : [...state, order];
};

const putPhone = (orders: Orders, { id }: OrderUID, phone: Partial<OrderRecord>) =>
  changeOrder(orders, id, (order) => lay(order, { ...order, ...phone }));

/** The order may have been read with it already. */
const withCode = (product: OrderProduct, code: string): OrderProduct => {
  const codes = product.code_nomenclature ?? [];
  return codes.some((one) => one.code === code)
    ? product
    : { ...product, code_nomenclature: [...codes, { code }] };
};

/** The code's own id comes with the next answer that brings the order. */
const addCode = (orders: Orders, uid: OrderUID | undefined, line: number, code: string) =>
  changeOrder(orders, uid?.id, (order) => {
    const index = order.mainProducts.findIndex((product) => product.order_item_id === line);
    if (index < 0) return order;
    const { mainProducts } = order;
    return {
      ...order,
      mainProducts: replaceAt(mainProducts, index, withCode(mainProducts[index], code)),
    };
  });

/** The orders of the list, and those that were opened or announced since. */
export const items = createReducer<Orders>(
  [],
  {
    [fulfilled(ORDERS_FETCH_ALL)]: takePage,
    ...fulfilled<Orders>(Object.keys(ORDER_ANSWERS), takeOrder),
    [ORDERS_REMOVE]: (state, { payload }) => {
      const id = (payload as OrderUID | undefined)?.id;
      return state.some((order) => order.id === id) ? state.filter((order) => order.id !== id) : state;
    },
  },
  onDone(newCode, (state, { orderUID, order_item_id: line, code }) => addCode(state, orderUID, line, code)),
  on(customerPhone, (state, phone, { orderUID }) => putPhone(state, orderUID, { customerPhone: phone })),
  on(receiverPhone, (state, phone, { orderUID }) => putPhone(state, orderUID, { receiverPhone: phone })),
);
