import { ORDERS_FETCH_ALL } from '@/core/store/actionTypes';
import { fulfilled } from '@/core/store/reducerToolkit';
import { createAppStore } from '@/store/createAppStore';
import { getOrders } from '@/store/ordersNew/selectors';
import { sliceReducers } from '@/store/sliceReducers';

const timed = <T>(work: () => T): [number, T] => {
  const start = performance.now();
  const result = work();
  return [performance.now() - start, result];
};

/** Runs in a page: reads an answer of the orders list, then takes it into a new store and once more into the same. */
function takeOrders(text: string) {
  const answer = (data: { result: { items: { info: string }[] } }) => ({
    type: fulfilled(ORDERS_FETCH_ALL),
    payload: { data, config: {} },
    meta: { page: 1 },
  });
  const store = createAppStore(sliceReducers);
  const [parsing, data] = timed(() => JSON.parse(text));
  const [taking] = timed(() => store.dispatch(answer(data)));
  const before = getOrders(store.getState());

  const changed = JSON.parse(text);
  changed.result.items[500].info = 'Changed';
  const [refreshing] = timed(() => store.dispatch(answer(changed)));
  const redrawn = getOrders(store.getState()).filter((order, index) => order !== before[index]).length;
  return { parsing, taking, refreshing, count: before.length, redrawn };
}

export type TakenOrders = ReturnType<typeof takeOrders>;

Object.assign(globalThis, { takeOrders });
