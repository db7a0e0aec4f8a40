import { t } from '@/core/texts/i18n';

import { EMAIL } from './common';
import {
  BANK,
  COMPANY,
  COMPANY_NAME,
  companyAddress,
  explainedPersonAddress,
  FULL_NAME,
  owner,
  PERSON,
  REG_NUMBER,
  SAME_COMPANY_NAME,
  SAME_FULL_NAME,
  vat,
  VAT_NUMBER,
} from './euBlocks';
import type { RequisitesField, RequisitesGroup, RequisitesTable } from './RequisitesTable';

const bankOf = (name: RequisitesField): RequisitesGroup => ({
  key: 'bank',
  name: t('finance.bank_part_title_eu'),
  items: [
    name,
    { name: 'sort_code', title: t('requisites_uk.details.input_sort_code'), isRequired: true },
    {
      name: 'account_number',
      title: t('requisites_uk.details.input_account_number'),
      isRequired: true,
      isNumeric: true,
    },
    BANK,
  ],
});

/** A person. */
export const gbFields_1: RequisitesTable = [
  { ...PERSON, items: [FULL_NAME, VAT_NUMBER, EMAIL] },
  explainedPersonAddress,
  vat,
  bankOf(SAME_FULL_NAME),
];

/** A company. */
export const gbFields_2: RequisitesTable = [
  { ...COMPANY, items: [COMPANY_NAME, REG_NUMBER, VAT_NUMBER, EMAIL] },
  owner,
  companyAddress,
  vat,
  bankOf(SAME_COMPANY_NAME),
];
