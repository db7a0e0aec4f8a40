import { t } from '@/core/texts/i18n';

import { CHAT_TEXT, DATE } from './common';
import type { RequisitesField, RequisitesGroup } from './RequisitesTable';

/** What the tables of the European Union, its neighbours and the Emirates are put together from. */

type Items = Pick<RequisitesGroup, 'items'>;

/** In the European Union names and addresses are written in Latin letters. */
export const LATIN = { cleanCyrillic: true } as const;

export const PERSON: Omit<RequisitesGroup, 'items'> = {
  key: 'personal',
  name: t('finance.personal_self_part_title_eu'),
  chatText: CHAT_TEXT,
};
export const COMPANY: Omit<RequisitesGroup, 'items'> = {
  key: 'company',
  name: t('finance.company_part_title_eu'),
  chatText: CHAT_TEXT,
};

export const FULL_NAME: RequisitesField = {
  name: 'legal_name',
  title: t('finance.face_eu'),
  isRequired: true,
};
export const COMPANY_NAME: RequisitesField = {
  name: 'legal_name',
  title: t('finance.legal_name_eu'),
  isRequired: true,
};
export const REG_NUMBER: RequisitesField = {
  name: 'reg_number',
  title: t('finance.reg_num_eu'),
  isRequired: true,
};
/** The tax number that the country itself gives. */
export const OWN_VAT_NUMBER: RequisitesField = {
  name: 'vat_country',
  title: t('requisites_eu.details_individual.input_vat_num'),
  subHint: t('requisites_eu.details_individual.input_tin_tip'),
};
export const VAT_NUMBER: RequisitesField = {
  name: 'vat_country',
  title: t('finance.vat_eu'),
  isRequired: true,
};
export const EU_VAT_NUMBER: RequisitesField = {
  name: 'vat_eu',
  title: t('requisites_eu.details.input_organization_eu_vat'),
  subHint: [
    t('requisites_eu.details.input_organization_eu_vat_tip'),
    t('requisites_eu.details.input_organization_eu_vat_details'),
  ].join('\n'),
  subhintCollapsed: true,
};
export const BIRTHPLACE: RequisitesField = {
  name: 'birthplace',
  title: t('requisites_eu.details_individual.input_place_of_birth'),
  subHint: t('requisites_eu.sole_proprietorship_owner.input_place_of_birth_tip'),
};
export const BIRTHDATE: RequisitesField = {
  name: 'birthdate',
  title: t('requisites_eu.details_individual.input_date_of_birth'),
  isNumeric: true,
  mask: DATE,
};

export const owner: RequisitesGroup = {
  key: 'personal',
  name: t('finance.personal_part_title_eu'),
  subtitle: t('finance.personal_part_desc_eu'),
  items: [{ name: 'face', title: t('finance.face_eu'), isRequired: true }],
};

const address: Items = {
  items: [
    { name: 'legal_country', title: t('finance.eu_address_country'), isRequired: true },
    { name: 'legal_postal_code', title: t('finance.eu_address_postal_code'), isRequired: true },
    { name: 'legal_city', title: t('finance.eu_address_city'), isRequired: true },
    { name: 'legal_address_line', title: t('finance.eu_address_address'), isRequired: true },
  ],
};

export const personAddress: RequisitesGroup = {
  key: 'address',
  name: t('finance.address_self_part_title_eu'),
  ...address,
};
export const explainedPersonAddress: RequisitesGroup = {
  ...personAddress,
  subtitle: t('finance.address_self_part_desc_eu'),
};
export const companyAddress: RequisitesGroup = {
  key: 'address',
  name: t('finance.address_part_title_eu'),
  subtitle: t('finance.address_part_desc_eu'),
  ...address,
};

/** The same group, whose fields take no Cyrillic letters. */
export const inLatin = (group: RequisitesGroup): RequisitesGroup => ({
  ...group,
  items: group.items.map((item) => ({ ...item, ...LATIN })),
});

export const offices: RequisitesGroup = {
  key: 'euOffices',
  name: t('requisites_eu.establishments.title'),
  subtitle: t('requisites_eu.establishments.desc_business'),
  items: [{ name: 'permanent_establishment' }],
};

export const vat: RequisitesGroup = {
  key: 'vatEU',
  name: t('finance.vat_eu_title'),
  items: [{ name: 'vatEU', isRequired: true, isNumeric: true }],
};

/** The name from above once more: the bank account has to carry it. */
export const SAME_FULL_NAME: RequisitesField = {
  ...FULL_NAME,
  disabled: true,
  subHint: t('finance.face_desc_eu'),
};
export const SAME_COMPANY_NAME: RequisitesField = {
  ...COMPANY_NAME,
  disabled: true,
  subHint: t('finance.legal_name_subhint_eu'),
};

export const IBAN: RequisitesField = { name: 'iban', title: t('finance.iban_eu'), isRequired: true };
export const BANK: RequisitesField = { name: 'bank', title: t('finance.bank_eu'), isRequired: true };

const bankOf = (name: RequisitesField): RequisitesGroup => ({
  key: 'bank',
  name: t('finance.bank_part_title_eu'),
  items: [name, IBAN, { name: 'swift', title: t('finance.swift_eu'), isRequired: true }, BANK],
});

export const personBank = bankOf(SAME_FULL_NAME);
export const companyBank = bankOf(SAME_COMPANY_NAME);
