import { combineReducers } from 'redux';

import { PRODUCTS_EDIT_FORM_CLEAR } from '@/core/store/actionTypes';
import {
  createFetchingReducer,
  createReducer,
  createSubmitReducer,
  on,
  onDone,
  take,
} from '@/core/store/reducerToolkit';
import { aiDesc } from '@/store/products/aiDescReducer';
import { temporary } from '@/store/products/draftsReducer';
import { newProductForm } from '@/store/products/formReducer';
import { groupsAndTypes } from '@/store/products/groupsReducer';
import { list } from '@/store/products/listReducer';
import { productCreation, productsPage, productUpdate, stock } from '@/store/products/productRequests';
import { rent } from '@/store/products/rentReducer';
import type { ProductFilter } from '@/store/products/types';
import { CHANGES } from '@/store/thematicCategories/thematicCategoriesRequests';

/** The shop's catalogue, the product form and what may be rented. */
export const products = combineReducers({
  list,
  fetchStatus: createFetchingReducer(productsPage),
  filters: createReducer<ProductFilter[]>(
    [],
    take(productsPage, ({ filters }) => (filters?.length ? filters : null)),
  ),
  /** The list has to be loaded again when its screen comes back. */
  forceRefresh: createReducer<boolean>(
    false,
    onDone(CHANGES, () => true),
    on(productsPage, () => false),
  ),
  groupsAndTypes,
  newProductForm,
  temporary,
  aiDesc,
  rent,
  updateStatus: createSubmitReducer([productCreation, productUpdate], {}, PRODUCTS_EDIT_FORM_CLEAR),
  availabilityUpdateStatus: createSubmitReducer(stock),
});
