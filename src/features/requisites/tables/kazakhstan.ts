import { t } from '@/core/texts/i18n';

import { DATE, EMAIL, MAILING_ADDRESS } from './common';
import { offer } from './offer';
import type { RequisitesField, RequisitesGroup, RequisitesTable } from './RequisitesTable';

const BIN: RequisitesField = {
  name: 'bin',
  title: t('requisites_kz.details.input_bin'),
  isRequired: true,
  isNumeric: true,
};
const LEGAL_ADDRESS: RequisitesField = {
  name: 'legal_address',
  title: t('reg.field_legaladdress'),
  isRequired: true,
  subHint: t('requisites_kz.details.input_address_tip'),
};
const REGISTRATION_ADDRESS = { ...LEGAL_ADDRESS, title: t('reg.field_legaladdress_self') };
const COMPANY_NAME: RequisitesField = {
  name: 'legal_name',
  title: t('requisites_kz.details.input_company_name'),
  isRequired: true,
};
const FULL_NAME: RequisitesField = {
  name: 'legal_name',
  title: t('requisites_kz.details.input_fio'),
  isRequired: true,
};
const DIRECTOR: RequisitesField = {
  name: 'face',
  title: t('requisites_kz.details.input_manager_fio'),
  isRequired: true,
};

const LATIN_NAME: RequisitesField = {
  name: 'face_latin',
  title: t('requisites_kz.personal_data.input_lat_name'),
  isRequired: true,
  cleanCyrillic: true,
};
const BIRTH_DATE: RequisitesField = {
  name: 'director_birthdate',
  title: t('requisites_kz.personal_data.input_date_birth'),
  isRequired: true,
  isNumeric: true,
  mask: DATE,
};
const BIRTH_PLACE: RequisitesField = {
  name: 'director_birthplace',
  title: t('requisites_kz.personal_data.input_place_birth'),
  isRequired: true,
};
const CITIZENSHIP: RequisitesField = {
  name: 'director_citizenship',
  title: t('requisites_kz.personal_data.input_nationality'),
  isRequired: true,
};

/** Who somebody is by their papers; a director's and a founder's have the same names. */
const papers: RequisitesField[] = [
  {
    name: 'iin',
    title: t('requisites_kz.personal_data.input_iin'),
    isRequired: true,
    isNumeric: true,
    mask: '############',
  },
  {
    name: 'document_type',
    title: t('requisites_kz.personal_data.select_id_doc_type'),
    isRequired: true,
    dropdownVariants: [
      { value: '1', title: t('requisites_kz.personal_data.select_id_doc_type_passport') },
      { value: '2', title: t('requisites_kz.personal_data.select_id_doc_type_id_card') },
    ],
  },
  {
    name: 'document_number',
    title: t('requisites_kz.personal_data.input_doc_num'),
    isRequired: true,
  },
  {
    name: 'document_issued_by',
    title: t('requisites_kz.personal_data.input_authority_name'),
    isRequired: true,
    multiline: true,
    kzNumOnly: true,
  },
  {
    name: 'document_issue_date',
    title: t('requisites_kz.personal_data.input_issue_date'),
    isRequired: true,
    isNumeric: true,
    mask: DATE,
  },
  {
    name: 'document_expiry_date',
    title: t('requisites_kz.personal_data.input_validity'),
    isRequired: true,
    isNumeric: true,
    mask: DATE,
  },
];

const directorsPapers = [LATIN_NAME, BIRTH_DATE, BIRTH_PLACE, CITIZENSHIP, ...papers];

const founder: RequisitesField[] = [
  {
    name: 'full_name',
    title: t('requisites_kz.personal_data.input_founder_name'),
    isRequired: true,
    kzOnly: true,
  },
  { ...LATIN_NAME, name: 'full_name_latin' },
  { ...BIRTH_DATE, name: 'birth_date' },
  { ...BIRTH_PLACE, name: 'birth_place' },
  { ...CITIZENSHIP, name: 'citizenship' },
  ...papers,
];

const taxes: RequisitesGroup = {
  key: 'taxes',
  name: t('requisites_kz.vat_rate.title'),
  items: [
    {
      name: 'nds',
      isRequired: true,
      getItems: offer(
        {
          key: 'field_nds_simple',
          name: t('requisites_kz.vat_rate.radio_without'),
          value: '0',
          isNumberToo: true,
        },
        { key: 'field_nds_common', name: t('requisites_kz.vat_rate.radio_12'), value: '12' },
      ),
    },
  ],
};

const bank: RequisitesGroup = {
  key: 'bank',
  name: t('requisites_kz.bank.title'),
  items: [
    { name: 'swift', title: t('requisites_kz.bank.input_bik'), isRequired: true },
    { name: 'bank', title: t('requisites_kz.bank.input_bank_name'), isRequired: true },
    { name: 'iban', title: t('requisites_kz.bank.input_rs'), isRequired: true },
  ],
};

const paypal: RequisitesGroup = {
  key: 'bank',
  name: t('finance.bank_part_title_eu'),
  items: [{ name: 'pay_pal', title: 'PayPal', isRequired: true }],
};

/** An individual entrepreneur who is paid to a bank. */
export const kzFields_1: RequisitesTable = [
  {
    key: 'personal',
    name: t('requisites_kz.details.title_personal'),
    items: [
      {
        name: 'ip_name',
        title: t('requisites_kz.details.input_ie_name'),
        isRequired: true,
        kzNumOnly: true,
      },
      { ...FULL_NAME, kzOnly: true },
      LATIN_NAME,
      BIN,
      BIRTH_DATE,
      BIRTH_PLACE,
      CITIZENSHIP,
      ...papers,
      EMAIL,
      REGISTRATION_ADDRESS,
      MAILING_ADDRESS,
    ],
  },
  {
    key: 'reg_data',
    name: t('requisites_kz.gov_reg.title'),
    items: [
      {
        name: 'reg_number',
        title: t('requisites_kz.gov_reg.input_code'),
        isRequired: true,
        subHint: t('requisites_kz.gov_reg.input_code_tip'),
      },
      {
        name: 'reg_date',
        title: t('requisites_kz.gov_reg.input_date'),
        isRequired: true,
        isNumeric: true,
        mask: DATE,
      },
      { name: 'reg_name', title: t('requisites_kz.gov_reg.input_reg_company'), isRequired: true },
    ],
  },
  taxes,
  bank,
];

/** A company that is paid to a bank. */
export const kzFields_2: RequisitesTable = [
  {
    key: 'personal',
    name: t('requisites_kz.details.title_company'),
    items: [COMPANY_NAME, BIN, EMAIL, LEGAL_ADDRESS, MAILING_ADDRESS],
  },
  {
    key: 'manager',
    name: t('requisites_kz.personal_data.title_manager'),
    items: [
      { ...DIRECTOR, kzOnly: true },
      ...directorsPapers,
      {
        name: 'registration_address',
        title: t('requisites_kz.details.input_address_reg'),
        isRequired: true,
        subHint: t('requisites_kz.details.input_address_tip'),
      },
    ],
  },
  {
    key: 'founders',
    name: t('requisites_kz.personal_data.title_founder'),
    subtitle: t('requisites_kz.personal_data.desc_founder'),
    items: [{ name: 'founders', fields: founder }],
  },
  taxes,
  bank,
];

/** An individual entrepreneur who is paid by PayPal. */
export const kz_paypal_Fields_1: RequisitesTable = [
  {
    key: 'personal',
    name: t('requisites_kz.details.title_personal'),
    items: [FULL_NAME, BIN, EMAIL, REGISTRATION_ADDRESS, MAILING_ADDRESS],
  },
  {
    key: 'reg_data',
    name: t('requisites_kz.gov_reg.title'),
    items: [
      { name: 'reg_number', title: t('requisites_kz.gov_reg.input_code'), isRequired: true },
      { name: 'reg_date', title: t('requisites_kz.gov_reg.input_date'), isRequired: true },
      { name: 'reg_name', title: t('requisites_kz.gov_reg.input_reg_company'), isRequired: true },
    ],
  },
  taxes,
  paypal,
];

/** A company that is paid by PayPal. */
export const kz_paypal_Fields_2: RequisitesTable = [
  {
    key: 'personal',
    name: t('requisites_kz.details.title_company'),
    items: [COMPANY_NAME, BIN, DIRECTOR, EMAIL, LEGAL_ADDRESS, MAILING_ADDRESS],
  },
  taxes,
  paypal,
];
