import {
  PRODUCTS_RENT,
  PRODUCTS_RENT_FETCH_ADDITIONAL,
  PRODUCTS_RENT_LOOK,
  PRODUCTS_TO_RENT_PRODUCT,
} from '@/core/store/actionTypes';
import { yes } from '@/core/answers/readers';
import { defineRequest, telling } from '@/core/request/defineRequest';
import { fulfilled } from '@/core/store/reducerToolkit';
import { rentAnswer, rentedItem, type Id, type RentAnswer } from '@/store/products/types';

const isWhole = ({ items }: RentAnswer) => Array.isArray(items);

/** The first page of what may be rented. */
export const rentOffers = defineRequest(PRODUCTS_RENT, rentAnswer, { about: 'rent offers', isWhole });

/** The page that begins after so many offers. */
export const furtherRentOffers = defineRequest(
  PRODUCTS_RENT_FETCH_ADDITIONAL,
  rentAnswer,
  // It belongs to a list that has begun anew, perhaps with another filter.
  { meta: telling<{ offset: number }>(), until: [fulfilled(PRODUCTS_RENT)], isWhole },
);

/** What has become of an offer, whatever the list shows. */
export const offersLook = defineRequest(PRODUCTS_RENT_LOOK, rentAnswer, { isWhole });

export const renting = defineRequest(PRODUCTS_TO_RENT_PRODUCT, yes(rentedItem), {
  meta: telling<{ id: Id }>(),
});
