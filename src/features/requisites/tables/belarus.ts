import { t } from '@/core/texts/i18n';

import { DATE, EMAIL } from './common';
import { offer } from './offer';
import type { RequisitesField, RequisitesGroup, RequisitesTable } from './RequisitesTable';

const UNP: RequisitesField = { name: 'unp', title: t('requisites_rb.details.input_code'), isRequired: true };
const FULL_NAME: RequisitesField = {
  name: 'legal_name',
  title: t('requisites_rb.details.input_name'),
  isRequired: true,
};
const MAILING_ADDRESS: RequisitesField = {
  name: 'mailing_address',
  title: t('finance.mailing_address_arm'),
  isRequired: true,
};
const ADDRESS_HINT = t('reg.field_legaladdress_subhint');

const certificate: RequisitesGroup = {
  key: 'register',
  name: t('requisites_rb.gov_reg.title'),
  items: [
    {
      name: 'reg_number',
      title: t('requisites_rb.gov_reg.input_code'),
      isRequired: true,
      isNumeric: true,
    },
    {
      name: 'reg_date',
      title: t('requisites_rb.gov_reg.input_date'),
      isRequired: true,
      isNumeric: true,
      mask: DATE,
    },
    { name: 'reg_name', title: t('requisites_rb.gov_reg.input_reg_company'), isRequired: true },
  ],
};

const bank: RequisitesGroup = {
  key: 'bank',
  name: t('requisites_rb.bank.title'),
  items: [
    { name: 'rs', title: t('requisites_rb.bank.input_iban'), isRequired: true },
    { name: 'bank', title: t('requisites_rb.bank.input_name'), isRequired: true },
    { name: 'swift', title: t('requisites_rb.bank.input_swift'), isRequired: true },
  ],
};

/** An organisation. */
export const byFields_1: RequisitesTable = [
  {
    key: 'company',
    name: t('reg.fields_group_company'),
    items: [
      { name: 'legal_name', title: t('requisites_rb.details.input_name_company'), isRequired: true },
      UNP,
      EMAIL,
      {
        name: 'legal_address',
        title: t('reg.field_legaladdress'),
        isRequired: true,
        subHint: ADDRESS_HINT,
      },
      MAILING_ADDRESS,
    ],
  },
  certificate,
  {
    key: 'role',
    name: t('requisites_rb.role.title'),
    items: [
      {
        name: 'face_type',
        isRequired: true,
        getItems: offer(
          { key: 'face_type_0', name: t('requisites_rb.role.radio_director'), value: '0' },
          { key: 'face_type_1', name: t('requisites_rb.role.radio_employeer'), value: '1' },
        ),
      },
      { name: 'face', title: t('requisites_rb.role.input_name_director'), isRequired: true },
      {
        name: 'nao',
        isRequired: true,
        pickerItems: [
          { label: t('requisites_rb.role.select_placeholder_proxy'), value: 1 },
          { label: t('requisites_rb.role.select_placeholder_charter'), value: 2 },
          { label: t('requisites_rb.role.select_placeholder_other'), value: 3 },
        ],
      },
    ],
  },
  {
    key: 'taxes',
    name: t('requisites_rb.nds.title'),
    items: [
      {
        name: 'nds',
        isRequired: true,
        getItems: offer(
          { key: 'field_nds_common', name: t('requisites_rb.nds.radio_general'), value: '20' },
          {
            key: 'field_nds_simple',
            name: t('requisites_rb.nds.radio_light'),
            value: '0',
            isNumberToo: true,
          },
        ),
      },
    ],
  },
  bank,
];

/** An individual entrepreneur. */
export const byFields_2: RequisitesTable = [
  {
    key: 'company',
    name: t('requisites_rb.details.title'),
    items: [
      FULL_NAME,
      UNP,
      EMAIL,
      {
        name: 'legal_address',
        title: t('requisites_rb.details.input_address_reg').trim(),
        isRequired: true,
        subHint: ADDRESS_HINT,
      },
      MAILING_ADDRESS,
    ],
  },
  certificate,
  bank,
];

/** A self-employed person. */
export const byFields_3: RequisitesTable = [
  {
    key: 'company',
    name: t('requisites_rb.details.title'),
    items: [FULL_NAME, UNP, EMAIL, { ...MAILING_ADDRESS, subHint: ADDRESS_HINT, hideCheckbox: true }],
  },
  bank,
];

/** A craftsperson. */
export const byFields_4 = byFields_3;
