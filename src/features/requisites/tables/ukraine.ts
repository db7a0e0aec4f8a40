import { t } from '@/core/texts/i18n';

import { CHAT_TEXT, EMAIL, MAILING_ADDRESS } from './common';
import type { RequisitesField, RequisitesGroup, RequisitesTable } from './RequisitesTable';

/** The general system, or the simplified one, which has two rates of its own. */
const getTaxSystems: RequisitesField['getItems'] = (held) => {
  const isGeneral = held === '20';
  return [
    { key: 'field_nds_common', name: t('reg.field_nds_common_ua'), value: '20', active: isGeneral },
    {
      key: 'field_nds_simple',
      name: t('reg.field_nds_simple_ua'),
      value: held === '14' ? '14' : '0',
      active: !isGeneral,
    },
    {
      key: 'field_nds_0',
      name: t('reg.field_nds_0_ua'),
      value: '0',
      active: held === '0',
      subItem: true,
      hide: isGeneral,
    },
    {
      key: 'field_nds_14',
      name: t('reg.field_nds_14_ua'),
      value: '14',
      active: held === '14',
      subItem: true,
      hide: isGeneral,
    },
  ];
};

const personal: Omit<RequisitesGroup, 'items'> = {
  key: 'personal',
  name: t('reg.fields_group_company'),
  chatText: CHAT_TEXT,
};

const LEGAL_NAME: RequisitesField = {
  name: 'legal_name',
  title: t('reg.field_legalname'),
  isRequired: true,
};
const FACE: RequisitesField = { name: 'face', title: t('reg.field_face'), isRequired: true };

const taxNumberAndAddresses: RequisitesField[] = [
  { name: 'ipn', title: t('reg.field_inn_ua'), isRequired: true, isNumeric: true },
  EMAIL,
  { name: 'legal_address', title: t('reg.field_legaladdress'), isRequired: true },
  MAILING_ADDRESS,
];

const taxes: RequisitesGroup = {
  key: 'type',
  name: t('reg.fields_group_type'),
  items: [{ name: 'pdv', isRequired: true, getItems: getTaxSystems }],
};

const bank: RequisitesGroup = {
  key: 'bank',
  name: t('reg.fields_group_bank'),
  items: [
    { name: 'iban', title: t('reg.field_iban_ua'), isRequired: true },
    { name: 'mfo', title: t('reg.field_bik_ua'), isRequired: true, isNumeric: true },
    { name: 'bank', title: t('reg.field_bank'), isRequired: true },
  ],
};

/** An individual entrepreneur. */
export const uaFields_1: RequisitesTable = [
  { ...personal, items: [LEGAL_NAME, FACE, ...taxNumberAndAddresses] },
  taxes,
  bank,
];

/** A legal entity. */
export const uaFields_2: RequisitesTable = [
  {
    ...personal,
    items: [
      { ...LEGAL_NAME, subHint: t('reg.field_legalname_subhint_ua') },
      FACE,
      { name: 'edrpou', title: t('reg.field_ogrn_ua'), isRequired: true },
      ...taxNumberAndAddresses,
    ],
  },
  taxes,
  bank,
];
