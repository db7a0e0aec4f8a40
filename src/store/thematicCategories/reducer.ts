import { combineReducers } from 'redux';

import {
  THEMATIC_CATEGORIES_CREATE,
  THEMATIC_CATEGORIES_FETCH,
  THEMATIC_CATEGORIES_REMOVE,
  THEMATIC_CATEGORIES_UPDATE,
} from '@/core/store/actionTypes';
import {
  createFetchingReducer,
  createReducer,
  createSubmitReducer,
  fulfilled,
} from '@/core/store/reducerToolkit';
import { getResult } from '@/core/request/envelope';

export interface ShopThematicCategory {
  id: number;
  name: string;
}

const CHANGES = [THEMATIC_CATEGORIES_CREATE, THEMATIC_CATEGORIES_UPDATE, THEMATIC_CATEGORIES_REMOVE];

/** The shop's own collections of products for a holiday or an event. */
export const thematicCategories = combineReducers({
  fetchStatus: createFetchingReducer(THEMATIC_CATEGORIES_FETCH),
  updateStatus: createSubmitReducer(CHANGES),
  // Every change is answered with the whole list.
  items: createReducer<ShopThematicCategory[]>(
    [],
    fulfilled<ShopThematicCategory[]>(
      [THEMATIC_CATEGORIES_FETCH, ...CHANGES],
      (state, action) => getResult<ShopThematicCategory[]>(action) ?? state,
    ),
  ),
});
