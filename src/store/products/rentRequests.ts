import {
  PRODUCTS_RENT,
  PRODUCTS_RENT_FETCH_ADDITIONAL,
  PRODUCTS_TO_RENT_PRODUCT,
} from '@/core/store/actionTypes';
import { defineRequest } from '@/core/request/defineRequest';
import { fulfilled } from '@/core/store/reducerToolkit';
import type { RentAnswer, RentItem } from '@/store/products/types';

const isWhole = ({ items }: RentAnswer) => Array.isArray(items);

/** The first page of what may be rented. */
export const rentOffers = defineRequest<RentAnswer>(PRODUCTS_RENT, { about: 'rent offers', isWhole });

/** The page that begins after so many offers. */
export const furtherRentOffers = defineRequest<RentAnswer, { offset: number }>(
  PRODUCTS_RENT_FETCH_ADDITIONAL,
  // It belongs to a list that has begun anew, perhaps with another filter.
  { until: [fulfilled(PRODUCTS_RENT)], isWhole },
);

export const renting = defineRequest<Partial<RentItem>>(PRODUCTS_TO_RENT_PRODUCT);
