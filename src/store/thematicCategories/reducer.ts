import { combineReducers } from '@/core/store/combineReducers';
import { createFetchingReducer, createReducer, createSubmitReducer, on } from '@/core/store/reducerToolkit';
import { ofBranch } from '@/core/store/slice';
import {
  categories,
  CHANGES,
  type ShopThematicCategory,
} from '@/store/thematicCategories/thematicCategoriesRequests';

/** The shop's own collections of products for a holiday or an event. */
const reducer = combineReducers({
  fetchStatus: createFetchingReducer(categories),
  updateStatus: createSubmitReducer(CHANGES),
  items: createReducer<ShopThematicCategory[]>(
    [],
    on([categories, ...CHANGES], (_state, items) => items),
  ),
});

export const thematicCategories = ofBranch(reducer);
