import { combineReducers } from '@/core/store/combineReducers';
import { createFetchingReducer, createReducer, createSubmitReducer, on } from '@/core/store/reducerToolkit';
import {
  categories,
  CHANGES,
  type ShopThematicCategory,
} from '@/store/thematicCategories/thematicCategoriesRequests';

/** The shop's own collections of products for a holiday or an event. */
export const thematicCategories = combineReducers({
  fetchStatus: createFetchingReducer(categories),
  updateStatus: createSubmitReducer(CHANGES),
  items: createReducer<ShopThematicCategory[]>(
    [],
    on([categories, ...CHANGES], (_state, items) => items),
  ),
});
