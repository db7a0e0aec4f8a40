import { isBYCountry, isRussiaCountry } from '@/store/shop/countrySelectors';
import type { RootState } from '@/store/types';

/** Whether the shop is a person, not a company. */
export const isSelfEmployed = (state: RootState, businessForm: string | undefined) =>
  businessForm === '1' ||
  (isRussiaCountry(state) && businessForm === '6') ||
  (isBYCountry(state) && businessForm === '2');
