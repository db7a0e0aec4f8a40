import { t } from '@/core/texts/i18n';

import { EMAIL } from './common';
import {
  BIRTHDATE,
  BIRTHPLACE,
  COMPANY,
  COMPANY_NAME,
  companyAddress,
  companyBank,
  EU_VAT_NUMBER,
  explainedPersonAddress,
  FULL_NAME,
  inLatin,
  LATIN,
  offices,
  owner,
  PERSON,
  personAddress,
  personBank,
  vat,
} from './euBlocks';
import type { RequisitesField, RequisitesTable } from './RequisitesTable';

const taxNumbers: RequisitesField[] = [
  { name: 'cif_nif', title: t('requisites_es.details.input_cif_nif') },
  { ...EU_VAT_NUMBER, minValue: 'ES' },
];

/** A person. */
export const esFields_1: RequisitesTable = [
  {
    ...PERSON,
    items: [
      { ...FULL_NAME, ...LATIN },
      ...taxNumbers,
      { ...BIRTHPLACE, isRequired: true },
      { ...BIRTHDATE, isRequired: true },
      EMAIL,
    ],
  },
  inLatin(personAddress),
  vat,
  personBank,
];

/** A company. */
export const esFields_2: RequisitesTable = [
  { ...COMPANY, items: [{ ...COMPANY_NAME, ...LATIN }, ...taxNumbers, EMAIL] },
  inLatin(owner),
  inLatin(companyAddress),
  offices,
  vat,
  companyBank,
];

/** The company of a sole proprietor. */
export const esFields_3: RequisitesTable = [
  {
    ...COMPANY,
    name: PERSON.name,
    items: [
      {
        name: 'legal_name',
        title: t('requisites_eu.details.input_sole_proprietors_company_name'),
        isRequired: true,
        ...LATIN,
      },
      ...taxNumbers,
      BIRTHPLACE,
      BIRTHDATE,
      EMAIL,
    ],
  },
  inLatin(explainedPersonAddress),
  offices,
  vat,
  companyBank,
];
