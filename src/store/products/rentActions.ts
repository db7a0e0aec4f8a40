import {
  PRODUCTS_RENT,
  PRODUCTS_RENT_FETCH_ADDITIONAL,
  PRODUCTS_RENT_HIDE_MODAL,
  PRODUCTS_TO_RENT_PRODUCT,
} from '@/core/store/actionTypes';
import { encodeForm } from '@/core/request/encodeForm';
import type { RequestAction } from '@/core/store/types';
import { RENT_PAGE_SIZE } from '@/store/products/rentReducer';
import type { Id, RentAnswer, RentItem } from '@/store/products/types';

const fetchPage = (type: string, filter: Id, offset: number, limit: number): RequestAction<RentAnswer> => ({
  type,
  payload: { endpoint: `distribution/rent/?${encodeForm({ offset, limit, ...(filter && { filter }) })}` },
  meta: { filter },
});

export const fetchRentData = (filter: Id = '') => fetchPage(PRODUCTS_RENT, filter, 0, RENT_PAGE_SIZE);

export const fetchRentAdditional = (filter: Id = '', offset = 0, limit = RENT_PAGE_SIZE) =>
  fetchPage(PRODUCTS_RENT_FETCH_ADDITIONAL, filter, offset, limit);

export const rentProduct = (id: Id): RequestAction<Partial<RentItem>> => ({
  type: PRODUCTS_TO_RENT_PRODUCT,
  payload: { endpoint: 'distribution/rentProduct/', data: encodeForm({ id }), allowMultiple: true },
});

export const hideRentModal = () => ({ type: PRODUCTS_RENT_HIDE_MODAL });
