import { createSelector } from 'reselect';

import { fetchAll, renewAll } from '@/store/ordersNew/orderActions';
import { isNew } from '@/store/ordersNew/orderExtractor';
import {
  getOrders,
  getOrdersFilterDay,
  getOrdersFilterImportant,
  getOrdersFilterSearch,
  getOrdersFilterStatus,
} from '@/store/ordersNew/selectors';
import { isUserCourier } from '@/store/role/selectors';
import type { AppThunk } from '@/store/types';

export type ListQuery = [day: number, status: number, search: string, important: string];
type Answer = ReturnType<ReturnType<typeof fetchAll>>;

/** What the filters and the search ask for; the same list until one of them changes. */
export const getListQuery = createSelector(
  [isUserCourier, getOrdersFilterDay, getOrdersFilterStatus, getOrdersFilterSearch, getOrdersFilterImportant],
  // A courier sees every order that was given to them, whatever the shop's filters hold.
  (isCourier, day, status, search, important): ListQuery =>
    isCourier ? [0, 0, search, ''] : [day, status, search, important],
);

let ahead: { query: ListQuery; answer: Answer } | undefined;

/** Asks for the first orders while their screen is still being opened, and ends once an answer is in. */
export const fetchAhead = (): AppThunk<Promise<unknown>> => (dispatch, getState) => {
  const query = getListQuery(getState());
  if (ahead?.query !== query) ahead = { query, answer: dispatch(fetchAll(1, ...query)) };
  return ahead.answer.catch(() => undefined);
};

/** The orders that were there when a list was asked for: they are on the one before. */
let left = new Set<number>();

/** Brings a page of the list; the first one may be on its way already. */
export const fetchPage =
  (page: number, query: ListQuery): AppThunk<Answer> =>
  (dispatch, getState) => {
    if (page === 1) left = new Set(getOrders(getState()).map(({ id }) => id));
    const answer = page === 1 && ahead?.query === query ? ahead.answer : dispatch(fetchAll(page, ...query));
    ahead = undefined;
    return answer;
  };

/** Brings all pages up to one anew. New orders stay, but for those of another list that is still shown. */
export const renewPages =
  (upTo: number, query: ListQuery, isShown: boolean): AppThunk<Answer> =>
  (dispatch, getState) => {
    const staying = getOrders(getState()).filter((order) => isNew(order) && (isShown || !left.has(order.id)));
    return dispatch(
      renewAll(
        upTo,
        staying.map(({ id }) => id),
        ...query,
      ),
    );
  };
