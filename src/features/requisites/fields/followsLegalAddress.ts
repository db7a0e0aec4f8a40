import type { FinanceAccount } from '@/store/financeNew/types';

import type { RequisitesField } from '../tables/RequisitesTable';

/** Whether an address is the legal one, and changes with it. Another one that the shop has entered stays as it is. */
export const followsLegalAddress = (
  { name, hideCheckbox }: Pick<RequisitesField, 'name' | 'hideCheckbox'>,
  account: FinanceAccount,
): boolean => !hideCheckbox && !!account.legal_address && account[name] === account.legal_address;
