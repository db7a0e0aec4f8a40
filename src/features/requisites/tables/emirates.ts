import { t } from '@/core/texts/i18n';

import { EMAIL } from './common';
import {
  COMPANY,
  COMPANY_NAME,
  companyAddress,
  companyBank,
  explainedPersonAddress,
  FULL_NAME,
  owner,
  PERSON,
  personBank,
  REG_NUMBER,
  vat,
  VAT_NUMBER,
} from './euBlocks';
import type { RequisitesField, RequisitesTable } from './RequisitesTable';

/** There the address is one text. */
const ADDRESS: RequisitesField = {
  name: 'legal_address',
  title: t('finance.legal_address_eu'),
  isRequired: true,
  subHint: t('finance.legal_address_subhint_eu'),
};

/** A person. */
export const uaeFields_1: RequisitesTable = [
  { ...PERSON, items: [FULL_NAME, EMAIL] },
  { ...explainedPersonAddress, items: [ADDRESS] },
  vat,
  personBank,
];

/** A company. */
export const uaeFields_2: RequisitesTable = [
  { ...COMPANY, items: [COMPANY_NAME, REG_NUMBER, VAT_NUMBER, EMAIL] },
  owner,
  { ...companyAddress, items: [ADDRESS] },
  vat,
  companyBank,
];
