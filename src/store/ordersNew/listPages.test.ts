import { combineReducers } from '@/core/store/combineReducers';
import { fetchAhead, fetchPage, getListQuery } from '@/store/ordersNew/listPages';
import { filterByStatus } from '@/store/ordersNew/orderFilterActions';
import { sliceReducers } from '@/store/sliceReducers';
import type { AppDispatch, RootState } from '@/store/types';

test('orders asked for ahead are taken once, and only by the list that they are for', () => {
  const reduce = combineReducers(sliceReducers) as never as (state: unknown, action: object) => RootState;
  const start = reduce(undefined, { type: 'none' });
  const filtered = reduce(start, filterByStatus(3));
  let state = start;
  const sent: Promise<unknown>[] = [];
  const dispatch = (() => {
    sent.push(Promise.resolve());
    return sent.at(-1);
  }) as never as AppDispatch;
  const load = () => fetchPage(1, getListQuery(state))(dispatch, () => state);

  fetchAhead()(dispatch, () => state);
  expect(load()).toBe(sent[0]);
  load();
  expect(sent).toHaveLength(2);

  fetchAhead()(dispatch, () => state);
  state = filtered;
  expect(load()).toBe(sent[3]);
});
