import { combineReducers } from '@/core/store/combineReducers';
import { createFetchingReducer, createReducer, on } from '@/core/store/reducerToolkit';
import { ofBranch } from '@/core/store/slice';
import { catalogue } from '@/store/merch/merchRequests';
import { orders } from '@/store/merch/ordersReducer';
import type { MerchItem } from '@/store/merch/types';

/** Packaging and cards that the shop orders from the marketplace. */
const reducer = combineReducers({
  items: combineReducers({
    fetchStatus: createFetchingReducer(catalogue),
    list: createReducer<MerchItem[]>(
      [],
      on(catalogue, (_state, items) => items),
    ),
  }),
  orders,
});

export const merch = ofBranch(reducer);
