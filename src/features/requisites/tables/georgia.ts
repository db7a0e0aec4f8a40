import { EMAIL } from './common';
import {
  COMPANY,
  COMPANY_NAME,
  companyAddress,
  companyBank,
  explainedPersonAddress,
  FULL_NAME,
  OWN_VAT_NUMBER,
  owner,
  PERSON,
  personBank,
  REG_NUMBER,
  vat,
} from './euBlocks';
import type { RequisitesTable } from './RequisitesTable';

/** A person. */
export const geFields_1: RequisitesTable = [
  { ...PERSON, items: [FULL_NAME, EMAIL] },
  explainedPersonAddress,
  vat,
  personBank,
];

/** A company. */
export const geFields_2: RequisitesTable = [
  { ...COMPANY, items: [COMPANY_NAME, OWN_VAT_NUMBER, REG_NUMBER, EMAIL] },
  owner,
  companyAddress,
  vat,
  companyBank,
];
