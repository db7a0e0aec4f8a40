import { PRODUCTS_RENT_HIDE_MODAL } from '@/core/store/actionTypes';
import { encodeForm } from '@/core/request/encodeForm';
import { RENT_PAGE_SIZE } from '@/store/products/rentReducer';
import { furtherRentOffers, renting, rentOffers } from '@/store/products/rentRequests';
import type { Id } from '@/store/products/types';

const pageOf = (filter: Id, offset: number, limit: number) => ({
  endpoint: `distribution/rent/?${encodeForm({ offset, limit, ...(filter && { filter }) })}`,
});

export const fetchRentData = (filter: Id = '') => rentOffers(pageOf(filter, 0, RENT_PAGE_SIZE));

export const fetchRentAdditional = (filter: Id = '', offset = 0, limit = RENT_PAGE_SIZE) =>
  furtherRentOffers(pageOf(filter, offset, limit), { offset });

export const rentProduct = (id: Id) =>
  renting({ endpoint: 'distribution/rentProduct/', data: encodeForm({ id }), allowMultiple: true }, { id });

export const hideRentModal = () => ({ type: PRODUCTS_RENT_HIDE_MODAL });
