import { t } from '@/core/texts/i18n';

import { CHAT_TEXT, EMAIL, MAILING_ADDRESS } from './common';
import { offer } from './offer';
import type { RequisitesGroup, RequisitesTable } from './RequisitesTable';

const vat = offer(
  { key: 'field_nds_0', name: t('finance.vat_eu_empty'), value: '0' },
  { key: 'field_nds_5', name: '5%', value: '5' },
  { key: 'field_nds_7', name: '7%', value: '7' },
  { key: 'field_nds_10', name: '10%', value: '10' },
  { key: 'field_nds_20', name: '20%', value: '20' },
);

const bank: RequisitesGroup = {
  key: 'bank',
  name: t('reg.fields_group_bank'),
  items: [
    { name: 'bank', title: t('reg.field_bank'), isRequired: true },
    { name: 'bik', title: t('reg.field_bik'), isRequired: true, isNumeric: true },
    { name: 'rs', title: t('reg.field_rs'), isRequired: true, isNumeric: true },
  ],
};

/** A company or a sole proprietor. */
export const russianFields_0: RequisitesTable = [
  {
    key: 'company',
    name: t('reg.fields_group_company'),
    chatText: CHAT_TEXT,
    items: [
      { name: 'legal_name', title: t('reg.field_legalname'), isRequired: true },
      { name: 'inn', title: t('reg.field_inn'), isRequired: true, isNumeric: true },
      { name: 'ogrn', title: t('reg.field_ogrn'), isRequired: true, isNumeric: true },
      { name: 'kpp', title: t('reg.field_kpp'), isNumeric: true },
      { name: 'face', title: t('reg.field_face'), isRequired: true },
      EMAIL,
      { name: 'legal_address', title: t('reg.field_legaladdress_self'), isRequired: true },
      MAILING_ADDRESS,
    ],
  },
  {
    key: 'type',
    name: t('finance.vat_eu_title'),
    items: [{ name: 'nds', isRequired: true, getItems: vat }],
  },
  bank,
];

/** A self-employed person. */
export const russianFields_6: RequisitesTable = [
  {
    key: 'personal',
    name: t('reg.fields_group_personal'),
    chatText: CHAT_TEXT,
    items: [
      { name: 'inn', title: t('reg.field_inn'), isNumeric: true },
      { name: 'last_name', title: t('finance.account_detail_surname_placeholder'), isRequired: true },
      { name: 'first_name', title: t('finance.account_detail_first_name_placeholder'), isRequired: true },
      { name: 'middle_name', title: t('finance.account_detail_patronymic_placeholder') },
      EMAIL,
      { name: 'legal_address', title: t('reg.field_legaladdress_self'), isRequired: true },
      MAILING_ADDRESS,
    ],
  },
  bank,
];
