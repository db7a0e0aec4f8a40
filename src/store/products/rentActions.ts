import { countSent } from '@/core/answers/readers';
import { encodeForm } from '@/core/request/encodeForm';
import { didSucceed } from '@/core/request/envelope';
import { PRODUCTS_RENT_HIDE_MODAL } from '@/core/store/actionTypes';
import type { Outcome } from '@/core/store/types';
import { RENT_PAGE_SIZE } from '@/store/products/rentReducer';
import { furtherRentOffers, offersLook, renting, rentOffers } from '@/store/products/rentRequests';
import type { Id, RentAnswer, RentItem } from '@/store/products/types';
import type { AppThunk } from '@/store/types';

const pageOf = (filter: Id, offset: number, limit: number) => ({
  endpoint: `distribution/rent/?${encodeForm({ offset, limit, ...(filter && { filter }) })}`,
});

export const fetchRentData = (filter: Id = '') => rentOffers(pageOf(filter, 0, RENT_PAGE_SIZE));

export const fetchRentAdditional = (filter: Id = '', offset = 0, limit = RENT_PAGE_SIZE) =>
  furtherRentOffers(pageOf(filter, offset, limit), { offset });

/** Looks for an offer, page by page, beside the list that the user sees. */
export const findOffer =
  (id: Id): AppThunk<Promise<Outcome<RentAnswer> | undefined>> =>
  async (dispatch) => {
    const isIt = (item: RentItem) => String(item.id) === String(id);
    for (let offset = 0; ; offset += RENT_PAGE_SIZE) {
      const outcome = await dispatch(offersLook(pageOf('', offset, RENT_PAGE_SIZE)));
      const items = (didSucceed(outcome) && outcome?.value?.data.result?.items) || [];
      if (items.some(isIt) || countSent(items) < RENT_PAGE_SIZE) return outcome;
    }
  };

export const rentProduct = (id: Id) =>
  renting({ endpoint: 'distribution/rentProduct/', data: encodeForm({ id }), allowMultiple: true }, { id });

export const hideRentModal = () => ({ type: PRODUCTS_RENT_HIDE_MODAL });
