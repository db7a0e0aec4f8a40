import { t } from '@/core/texts/i18n';

import { CHAT_TEXT, DATE } from './common';
import { offer } from './offer';
import type { RequisitesField, RequisitesGroup, RequisitesTable } from './RequisitesTable';

const FULL_NAME: RequisitesField = {
  name: 'legal_name',
  title: t('requisites_br.individual.name_input.placeholder'),
  isRequired: true,
};
const OCCUPATION: RequisitesField = {
  name: 'professional_occupation',
  title: t('requisites_br.individual.occupation_input.placeholder'),
  isRequired: true,
};
const CPF: RequisitesField = {
  name: 'cnpj',
  title: t('finance.field_cpf_br'),
  isRequired: true,
  mask: '###.###.###-##',
};
const CNPJ: RequisitesField = {
  name: 'cnpj',
  title: t('finance.field_cnpj_br'),
  isRequired: true,
  mask: '##.###.###/####-##',
};
const BIRTHDATE: RequisitesField = {
  name: 'birthdate',
  title: t('requisites_br.individual.birthdate_input.placeholder'),
  isRequired: true,
  isNumeric: true,
  mask: DATE,
};
const PHONE: RequisitesField = {
  name: 'phone_number',
  title: t('requisites_br.company.phone_input.placeholder'),
  isRequired: true,
  minValue: '55',
};
const EMAIL: RequisitesField = { name: 'email', title: t('finance.field_email_br'), isRequired: true };
const MONTHLY_INCOME: RequisitesField = {
  name: 'monthly_income',
  title: t('requisites_br.individual.monthly_input.placeholder'),
  isRequired: true,
  isNumeric: true,
};

const address: RequisitesField[] = [
  {
    name: 'address_zip_code',
    title: t('requisites_br.address.zip_input.placeholder'),
    isRequired: true,
    isNumeric: true,
  },
  { name: 'address_state', title: t('requisites_br.address.state_input.placeholder'), isRequired: true },
  { name: 'address_city', title: t('requisites_br.address.city_input.placeholder'), isRequired: true },
  {
    name: 'address_neighborhood',
    title: t('requisites_br.address.neighborhood_input.placeholder'),
    isRequired: true,
  },
  { name: 'address_street', title: t('requisites_br.address.street_input.placeholder'), isRequired: true },
  {
    name: 'address_street_number',
    title: t('requisites_br.address.number_input.placeholder'),
    isNumeric: true,
  },
  {
    name: 'address_reference_point',
    title: t('requisites_br.address.reference_input.placeholder'),
    multiline: true,
  },
  {
    name: 'address_complementary',
    title: t('requisites_br.address.additional_input.placeholder'),
    isRequired: true,
    multiline: true,
  },
];

/** The same of the company's representative. */
const ofManager = (item: RequisitesField): RequisitesField => ({ ...item, name: `manager_${item.name}` });

const accountType: RequisitesGroup = {
  key: 'bank_type',
  name: t('finance.title_account_type_br'),
  items: [
    {
      name: 'bank_account_type',
      isNumeric: true,
      getItems: offer(
        { key: 'bank_account_type_1', name: t('finance.type_checking_number_br'), value: '1' },
        {
          key: 'bank_account_type_2',
          name: t('finance.type_joint_account_number_br'),
          value: '2',
          isNumberToo: true,
        },
        { key: 'bank_account_type_3', name: t('finance.type_depo_br'), value: '3', isNumberToo: true },
        { key: 'bank_account_type_4', name: t('finance.type_joint_depo_br'), value: '4', isNumberToo: true },
      ),
    },
  ],
};

const bank: RequisitesGroup = {
  key: 'bank',
  name: t('finance.field_bank_acc_br'),
  items: [
    { name: 'bank_code', title: t('finance.field_bank_id_br'), isNumeric: true },
    { name: 'bank_agency', title: t('finance.field_bank_agency_br'), isNumeric: true },
    { name: 'bank_account', title: t('finance.field_bank_account_number_br'), isNumeric: true },
    { name: 'bank_digit', title: t('finance.field_bank_additional_account_number_br'), isNumeric: true },
  ],
};

/** An individual. */
export const brFields_1: RequisitesTable = [
  {
    key: 'personal',
    name: t('requisites_br.individual.personal_data_title'),
    chatText: CHAT_TEXT,
    items: [FULL_NAME, OCCUPATION, CPF, BIRTHDATE, PHONE, EMAIL, MONTHLY_INCOME],
  },
  { key: 'address', name: t('requisites_br.individual.address_data_title'), items: address },
  accountType,
  bank,
];

/** A company. */
export const brFields_2: RequisitesTable = [
  {
    key: 'company',
    name: t('requisites_br.company.company_details_title'),
    chatText: CHAT_TEXT,
    items: [
      {
        name: 'legal_name',
        title: t('requisites_br.company.legal_name_input.placeholder'),
        isRequired: true,
      },
      {
        name: 'trading_name',
        title: t('requisites_br.company.qv_name_input.placeholder'),
        isRequired: true,
      },
      CNPJ,
      PHONE,
      EMAIL,
      {
        name: 'annual_revenue',
        title: t('requisites_br.company.yearly_input.placeholder'),
        isRequired: true,
        isNumeric: true,
      },
    ],
  },
  { key: 'address', name: t('requisites_br.company.company_address_data_title'), items: address },
  {
    key: 'chief_data',
    name: t('requisites_br.company.representative_details_title'),
    items: [
      { ...FULL_NAME, name: 'manager_name' },
      ...[OCCUPATION, CPF, BIRTHDATE, PHONE, EMAIL].map(ofManager),
      {
        name: 'manager_self_declared_legal_representative',
        title: t('requisites_br.company.document_input.placeholder'),
        isRequired: true,
        dropdownVariants: [
          { value: '1', title: t('requisites_br.company.document_input.order_option') },
          { value: '2', title: t('requisites_br.company.document_input.trust_option') },
        ],
      },
      ofManager(MONTHLY_INCOME),
      { name: 'manager_mother_name', title: t('requisites_br.company.mother_name_input.placeholder') },
    ],
  },
  {
    key: 'address',
    name: t('requisites_br.company.representative_address_data_title'),
    items: address.map(ofManager),
  },
  accountType,
  bank,
];
