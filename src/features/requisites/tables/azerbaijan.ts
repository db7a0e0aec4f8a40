import { t } from '@/core/texts/i18n';

import { EMAIL } from './common';
import { offer } from './offer';
import type { RequisitesField, RequisitesGroup, RequisitesTable } from './RequisitesTable';

const TAX_ID: RequisitesField = {
  name: 'inn',
  title: t('requisites_az.details.input_code'),
  isRequired: true,
};

const emailAndAddresses: RequisitesField[] = [
  EMAIL,
  {
    name: 'legal_address',
    title: t('reg.field_legaladdress'),
    isRequired: true,
    subHint: t('reg.field_legaladdress_subhint'),
  },
  {
    name: 'fact_address',
    title: t('requisites_az.details.input_post_address'),
    isRequired: true,
    checkboxTitle: t('requisites_az.details.checkbox_add_address'),
  },
];

const taxes: RequisitesGroup = {
  key: 'taxes',
  name: t('reg.fields_group_type'),
  items: [
    {
      name: 'nds',
      isRequired: true,
      getItems: offer(
        { key: 'field_nds_common', name: t('requisites_az.nds.radio_general'), value: '18' },
        {
          key: 'field_nds_simple',
          name: t('requisites_az.nds.radio_light'),
          value: '0',
          isNumberToo: true,
        },
      ),
    },
  ],
};

const bank: RequisitesGroup = {
  key: 'bank',
  name: t('reg.fields_group_bank'),
  items: [
    { name: 'rs', title: t('reg.field_rs'), isRequired: true },
    { name: 'ks', title: t('requisites_az.bank.input_ks') },
    { name: 'bank_inn', title: t('requisites_az.bank.input_inn') },
    { name: 'bik', title: t('requisites_az.bank.input_bik') },
    { name: 'bank', title: t('requisites_az.bank.input_name'), isRequired: true },
    { name: 'swift', title: t('requisites_az.bank.input_swift') },
  ],
};

/** An individual. */
export const azFields_1: RequisitesTable = [
  {
    key: 'personal',
    name: t('reg.fields_group_personal'),
    items: [
      { name: 'legal_name', title: t('requisites_az.details.input_name'), isRequired: true },
      TAX_ID,
      ...emailAndAddresses,
    ],
  },
  taxes,
  bank,
];

/** A company. */
export const azFields_2: RequisitesTable = [
  {
    key: 'personal',
    name: t('reg.fields_group_personal'),
    items: [
      { name: 'legal_name', title: t('reg.field_legalname'), isRequired: true },
      TAX_ID,
      { name: 'fio', title: t('reg.field_face'), isRequired: true },
      ...emailAndAddresses,
    ],
  },
  taxes,
  bank,
];
