import {
  isArmeniaCountry,
  isAZCountry,
  isBrasilCountry,
  isBYCountry,
  isESCountry,
  isEUCountry,
  isGBCountry,
  isGeorgiaCountry,
  isKZCountry,
  isRussiaCountry,
  isTRCountry,
  isUAECountry,
  isUkraineCountry,
} from '@/store/shop/countrySelectors';
import type { FinanceAccount } from '@/store/financeNew/types';
import type { RootState } from '@/store/types';

import { armeniaFields_1, armeniaFields_2 } from './armenia';
import { azFields_1, azFields_2 } from './azerbaijan';
import { byFields_1, byFields_2, byFields_3, byFields_4 } from './belarus';
import { brFields_1, brFields_2 } from './brazil';
import { uaeFields_1, uaeFields_2 } from './emirates';
import { euFields_1, euFields_2, euFields_3 } from './europeanUnion';
import { geFields_1, geFields_2 } from './georgia';
import { gbFields_1, gbFields_2 } from './greatBritain';
import { kz_paypal_Fields_1, kz_paypal_Fields_2, kzFields_1, kzFields_2 } from './kazakhstan';
import type { RequisitesTable } from './RequisitesTable';
import { russianFields_0, russianFields_6 } from './russia';
import { esFields_1, esFields_2, esFields_3 } from './spain';
import { trFields_1, trFields_2 } from './turkey';
import { uaFields_1, uaFields_2 } from './ukraine';
import { usaFields_2 } from './usa';

type IsThere = (state: RootState, account: FinanceAccount) => boolean;

/**
 * The tables by the server's numbers of the forms of business. Spain is also in the European Union: the first that fits
 * holds.
 */
const COUNTRIES: [IsThere, Record<string, RequisitesTable>][] = [
  [isRussiaCountry, { 0: russianFields_0, 6: russianFields_6 }],
  [isUkraineCountry, { 1: uaFields_1, 2: uaFields_2 }],
  [isESCountry, { 1: esFields_1, 2: esFields_2, 3: esFields_3 }],
  [isEUCountry, { 1: euFields_1, 2: euFields_2, 3: euFields_3 }],
  [isGeorgiaCountry, { 1: geFields_1, 2: geFields_2 }],
  [isTRCountry, { 1: trFields_1, 2: trFields_2 }],
  [isArmeniaCountry, { 1: armeniaFields_1, 2: armeniaFields_2 }],
  [isBrasilCountry, { 1: brFields_1, 2: brFields_2 }],
  [isUAECountry, { 1: uaeFields_1, 2: uaeFields_2 }],
  [isBYCountry, { 1: byFields_1, 2: byFields_2, 3: byFields_3, 4: byFields_4 }],
  [isAZCountry, { 1: azFields_1, 2: azFields_2 }],
  [isGBCountry, { 1: gbFields_1, 2: gbFields_2 }],
  [isPaidByPaypalInKZ, { 1: kz_paypal_Fields_1, 2: kz_paypal_Fields_2 }],
  [isKZCountry, { 1: kzFields_1, 2: kzFields_2 }],
];

/** Whoever is paid by PayPal has the field, be it empty. */
function isPaidByPaypalInKZ(state: RootState, account: FinanceAccount) {
  return isKZCountry(state) && 'pay_pal' in account;
}

/** The table of the shop's country and a form of business. None when the country lacks that form. */
export function findRequisitesTable(
  state: RootState,
  businessForm: string | undefined,
  account: FinanceAccount,
): RequisitesTable | undefined {
  const found = COUNTRIES.find(([isThere]) => isThere(state, account));
  return found ? found[1][businessForm ?? ''] : usaFields_2;
}
