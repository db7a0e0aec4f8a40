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

import * as armenia from './armenia';
import * as azerbaijan from './azerbaijan';
import * as belarus from './belarus';
import * as brazil from './brazil';
import * as emirates from './emirates';
import * as europeanUnion from './europeanUnion';
import * as georgia from './georgia';
import * as greatBritain from './greatBritain';
import * as kazakhstan from './kazakhstan';
import type { RequisitesTable } from './RequisitesTable';
import * as russia from './russia';
import * as spain from './spain';
import * as turkey from './turkey';
import * as ukraine from './ukraine';
import { usaFields_2 } from './usa';

type InCountry = (state: RootState) => boolean;

/** Spain is also in the European Union: the first that fits holds. */
const COUNTRIES: [InCountry, prefix: string, tables: Record<string, RequisitesTable>][] = [
  [isRussiaCountry, 'russianFields', russia],
  [isUkraineCountry, 'uaFields', ukraine],
  [isESCountry, 'esFields', spain],
  [isEUCountry, 'euFields', europeanUnion],
  [isGeorgiaCountry, 'geFields', georgia],
  [isTRCountry, 'trFields', turkey],
  [isArmeniaCountry, 'armeniaFields', armenia],
  [isBrasilCountry, 'brFields', brazil],
  [isUAECountry, 'uaeFields', emirates],
  [isBYCountry, 'byFields', belarus],
  [isAZCountry, 'azFields', azerbaijan],
  [isGBCountry, 'gbFields', greatBritain],
  [isKZCountry, 'kzFields', kazakhstan],
];

/** The table of the shop's country and a form of business. None when the country lacks that form. */
export function findRequisitesTable(
  state: RootState,
  businessForm: string | undefined,
  account: FinanceAccount,
): RequisitesTable | undefined {
  const found = COUNTRIES.find(([isThere]) => isThere(state));
  if (!found) return usaFields_2;
  const [, prefix, tables] = found;
  // Whoever is paid by PayPal has the field, be it empty.
  const isPaypal = tables === kazakhstan && 'pay_pal' in account;
  return tables[`${isPaypal ? 'kz_paypal_Fields' : prefix}_${businessForm}`];
}
