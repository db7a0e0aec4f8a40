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
  OWN_VAT_NUMBER,
  owner,
  PERSON,
  personAddress,
  personBank,
  REG_NUMBER,
  vat,
} from './euBlocks';
import type { RequisitesTable } from './RequisitesTable';

/** A person. */
export const euFields_1: RequisitesTable = [
  {
    ...PERSON,
    items: [
      { ...FULL_NAME, ...LATIN },
      OWN_VAT_NUMBER,
      EU_VAT_NUMBER,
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
export const euFields_2: RequisitesTable = [
  {
    ...COMPANY,
    items: [
      { ...COMPANY_NAME, ...LATIN },
      { ...OWN_VAT_NUMBER, isRequired: true },
      EU_VAT_NUMBER,
      REG_NUMBER,
      EMAIL,
    ],
  },
  inLatin(owner),
  inLatin(companyAddress),
  offices,
  vat,
  companyBank,
];

/** The company of a sole proprietor. */
export const euFields_3: RequisitesTable = [
  {
    ...COMPANY,
    items: [
      { ...COMPANY_NAME, ...LATIN },
      { ...OWN_VAT_NUMBER, isRequired: true },
      EU_VAT_NUMBER,
      REG_NUMBER,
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
