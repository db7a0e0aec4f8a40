import { PRODUCTS_CREATED } from '@/core/store/actionTypes';
import { defineChange } from '@/store/changes/defineChange';
import { findOffer, rentProduct } from '@/store/products/rentActions';
import { getProductRentData } from '@/store/products/selectors';
import type { Id, RentAnswer } from '@/store/products/types';

/** Takes an offer into the shop's own products: a second time would make a second product. */
export const rental = defineChange({
  name: 'rental',
  about: (id) => id,
  read: (id) => findOffer(id),
  held: (state, id) => Boolean(getProductRentData(state, id)?.rented),
  note: ({ items }: RentAnswer, id) => isRented(items, id),
  find: ({ items }, id, before) => !before && isRented(items, id),
  send: (id: Id) => rentProduct(id),
  after:
    ({ status }) =>
    (dispatch) =>
      void (status === 'done' && dispatch({ type: PRODUCTS_CREATED })),
});

const isRented = (items: RentAnswer['items'] = [], offer: Id) =>
  items.some(({ id, rented }) => String(id) === String(offer) && rented);
