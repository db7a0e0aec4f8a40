import { combineReducers } from '@/core/store/combineReducers';
import type { RequestKind } from '@/core/request/defineRequest';
import { PRODUCTS_EDIT_FORM_CLEAR } from '@/core/store/actionTypes';
import {
  createFetchingReducer,
  createReducer,
  createSubmitReducer,
  on,
  onAsked,
  onDone,
  onFailed,
  take,
} from '@/core/store/reducerToolkit';
import { ofBranch } from '@/core/store/slice';
import { aiDesc } from '@/store/products/aiDescReducer';
import { newProductForm } from '@/store/products/formReducer';
import { groupsAndTypes } from '@/store/products/groupsReducer';
import { list } from '@/store/products/listReducer';
import {
  productCreation,
  productsPage,
  productUpdate,
  stockChange,
  wholeProduct,
} from '@/store/products/productRequests';
import { rent } from '@/store/products/rentReducer';
import type { ProductFilter } from '@/store/products/types';
import { CHANGES } from '@/store/thematicCategories/thematicCategoriesRequests';

const SAVES: RequestKind[] = [productCreation, productUpdate];

/** The shop's catalogue, the product form and what may be rented. */
const reducer = combineReducers({
  list,
  fetchStatus: createFetchingReducer(productsPage),
  /** Somebody has asked for a list: it holds what they want to see. */
  isAsked: createReducer<boolean>(
    false,
    onAsked(productsPage, () => true),
  ),
  filters: createReducer<ProductFilter[]>(
    [],
    take(productsPage, ({ filters }) => (filters?.length ? filters : undefined)),
  ),
  /** The list has to be loaded again when its screen comes back. */
  forceRefresh: createReducer<boolean>(
    false,
    onDone(CHANGES, () => true),
    // It may have been deleted elsewhere.
    onFailed(wholeProduct, (state, error) => state || !!error),
    on(productsPage, () => false),
  ),
  groupsAndTypes,
  newProductForm,
  aiDesc,
  rent,
  updateStatus: createSubmitReducer(SAVES, {}, PRODUCTS_EDIT_FORM_CLEAR),
  availabilityUpdateStatus: createSubmitReducer(stockChange),
});

export const products = ofBranch(reducer);
