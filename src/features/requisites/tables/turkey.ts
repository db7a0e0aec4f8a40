import { t } from '@/core/texts/i18n';

import { EMAIL } from './common';
import {
  BANK,
  COMPANY,
  companyAddress,
  FULL_NAME,
  IBAN,
  owner,
  PERSON,
  personAddress,
  SAME_COMPANY_NAME,
  SAME_FULL_NAME,
  vat,
} from './euBlocks';
import type { RequisitesField, RequisitesGroup, RequisitesTable } from './RequisitesTable';

const COMPANY_TITLE = t('requisites_tr.details.input_legal_name');

const bankOf = (name: RequisitesField): RequisitesGroup => ({
  key: 'bank',
  name: t('requisites_tr.bank.title'),
  items: [name, { name: 'swift', title: t('requisites_tr.bank.input_bic'), isRequired: true }, BANK, IBAN],
});

/** A person. */
export const trFields_1: RequisitesTable = [
  {
    ...PERSON,
    items: [
      FULL_NAME,
      {
        name: 'turkish_identification_number',
        title: t('requisites_tr.details.input_individual_id_num'),
        isRequired: true,
      },
      {
        name: 'vat_country',
        title: t('requisites_tr.details.input_individual_tin'),
        isRequired: true,
        isNumeric: true,
      },
      EMAIL,
    ],
  },
  personAddress,
  bankOf(SAME_FULL_NAME),
];

/** A company. */
export const trFields_2: RequisitesTable = [
  {
    ...COMPANY,
    items: [
      { name: 'legal_name', title: COMPANY_TITLE, isRequired: true },
      {
        name: 'reg_number',
        title: t('requisites_tr.details.input_business_reg_num'),
        isRequired: true,
      },
      {
        name: 'vat_country',
        title: t('requisites_tr.details.input_business_vat_num'),
        isRequired: true,
        isNumeric: true,
      },
      EMAIL,
    ],
  },
  owner,
  companyAddress,
  vat,
  bankOf({ ...SAME_COMPANY_NAME, title: COMPANY_TITLE }),
];
