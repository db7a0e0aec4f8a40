import { readAnswer } from '@/core/answers/readAnswer';
import type { ApiAnswer } from '@/core/request/envelope';
import { fulfilled } from '@/core/store/reducerToolkit';
import { createAppStore } from '@/store/createAppStore';
import { ordersPage } from '@/store/ordersNew/orderRequests';
import { getOrders } from '@/store/ordersNew/selectors';
import { sliceReducers } from '@/store/sliceReducers';

const timed = <T>(work: () => T): [number, T] => {
  const start = performance.now();
  const result = work();
  return [performance.now() - start, result];
};

/** Runs in a page: reads an answer of the orders list, then takes it into a new store and once more into the same. */
function takeOrders(text: string) {
  const { type, meta, read, news } = ordersPage({ endpoint: '' }, { page: 1 });
  let turn = 0;
  const take = (data: ApiAnswer['data']) =>
    store.dispatch({
      type: fulfilled(type),
      payload: readAnswer(type, { data, config: {} }, { read }),
      meta,
      news,
      turn: { asked: (turn += 1), answered: (turn += 1) },
    });
  const store = createAppStore(sliceReducers);
  const [parsing, data] = timed(() => JSON.parse(text));
  const [taking] = timed(() => take(data));
  const before = getOrders(store.getState());

  const changed = JSON.parse(text);
  changed.result.items[500].info = 'Changed';
  const [refreshing] = timed(() => take(changed));
  const redrawn = getOrders(store.getState()).filter((order, index) => order !== before[index]).length;
  return { parsing, taking, refreshing, count: before.length, redrawn };
}

export type TakenOrders = ReturnType<typeof takeOrders>;

Object.assign(globalThis, { takeOrders });
