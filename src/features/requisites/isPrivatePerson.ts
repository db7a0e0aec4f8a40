import { isBYCountry, isRussiaCountry } from '@/store/shop/countrySelectors';
import type { RootState } from '@/store/types';

import { SELF_EMPLOYED } from './SELF_EMPLOYED';

/** Whether the shop is a person, not a company. */
export const isPrivatePerson = (state: RootState, businessForm: string | undefined) =>
  businessForm === '1' ||
  (isRussiaCountry(state) && businessForm === SELF_EMPLOYED) ||
  (isBYCountry(state) && businessForm === '2');
