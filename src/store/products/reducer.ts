import { combineReducers } from 'redux';

import {
  PRODUCTS_CREATE_ITEM_NEW,
  PRODUCTS_EDIT_FORM_CLEAR,
  PRODUCTS_FETCH_ALL,
  PRODUCTS_UPDATE_AVAILABILITY,
  PRODUCTS_UPDATE_ITEM_NEW,
  THEMATIC_CATEGORIES_CREATE,
  THEMATIC_CATEGORIES_REMOVE,
  THEMATIC_CATEGORIES_UPDATE,
} from '@/core/store/actionTypes';
import {
  createFetchingReducer,
  createReducer,
  createSubmitReducer,
  fulfilled,
  pending,
} from '@/core/store/reducerToolkit';
import { getResult } from '@/core/request/envelope';
import { aiDesc } from '@/store/products/aiDescReducer';
import { temporary } from '@/store/products/draftsReducer';
import { newProductForm } from '@/store/products/formReducer';
import { groupsAndTypes } from '@/store/products/groupsReducer';
import { list } from '@/store/products/listReducer';
import { rent } from '@/store/products/rentReducer';
import type { ProductFilter, ProductListAnswer } from '@/store/products/types';

/** The shop's catalogue, the product form and what may be rented. */
export const products = combineReducers({
  list,
  fetchStatus: createFetchingReducer(PRODUCTS_FETCH_ALL),
  filters: createReducer<ProductFilter[]>([], {
    [fulfilled(PRODUCTS_FETCH_ALL)]: (state, action) => {
      const filters = getResult<ProductListAnswer>(action)?.filters;
      return filters?.length ? filters : state;
    },
  }),
  /** The list has to be loaded again when its screen comes back. */
  forceRefresh: createReducer<boolean>(false, {
    ...fulfilled<boolean>(
      [THEMATIC_CATEGORIES_CREATE, THEMATIC_CATEGORIES_UPDATE, THEMATIC_CATEGORIES_REMOVE],
      () => true,
    ),
    [pending(PRODUCTS_FETCH_ALL)]: () => false,
  }),
  groupsAndTypes,
  newProductForm,
  temporary,
  aiDesc,
  rent,
  updateStatus: createSubmitReducer(
    [PRODUCTS_CREATE_ITEM_NEW, PRODUCTS_UPDATE_ITEM_NEW],
    {},
    PRODUCTS_EDIT_FORM_CLEAR,
  ),
  availabilityUpdateStatus: createSubmitReducer(PRODUCTS_UPDATE_AVAILABILITY),
});
