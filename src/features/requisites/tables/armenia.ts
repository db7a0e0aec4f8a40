import { t } from '@/core/texts/i18n';

import { CHAT_TEXT, EMAIL } from './common';
import { offer } from './offer';
import type { RequisitesField, RequisitesGroup, RequisitesTable } from './RequisitesTable';

const details: Omit<RequisitesGroup, 'items'> = {
  key: 'company',
  name: t('finance.regDetails_arm'),
  chatText: CHAT_TEXT,
};

const numbers: RequisitesField[] = [
  { name: 'rn', title: t('finance.rn_arm'), isRequired: true },
  { name: 'inn', title: t('finance.inn_arm'), isRequired: true },
];

const address: RequisitesGroup = {
  key: 'address',
  name: t('reg.field_legaladdress_self'),
  items: [
    { name: 'legal_address', title: t('finance.legal_address_arm'), isRequired: true },
    { name: 'mailing_address', title: t('finance.mailing_address_arm'), isRequired: true },
  ],
};

const taxes: RequisitesGroup = {
  key: 'taxes',
  name: t('finance.taxes_arm'),
  items: [
    {
      name: 'nds',
      isRequired: true,
      getItems: offer(
        { key: 'field_nds_common', name: t('finance.field_nds_common_arm'), value: '20' },
        {
          key: 'field_nds_simple',
          name: t('finance.field_nds_simple_arm'),
          value: '0',
          isNumberToo: true,
        },
      ),
    },
  ],
};

const bank: RequisitesGroup = {
  key: 'bank',
  name: t('finance.bank_arm'),
  items: [
    { name: 'bank_name', title: t('finance.bank_name_arm'), isRequired: true },
    { name: 'rs', title: t('finance.rs_arm'), isRequired: true },
  ],
};

/** A sole proprietor. */
export const armeniaFields_1: RequisitesTable = [
  {
    ...details,
    items: [
      { name: 'legal_name', title: t('finance.legal_name_self_arm'), isRequired: true },
      ...numbers,
      EMAIL,
    ],
  },
  address,
  taxes,
  bank,
];

/** A company. */
export const armeniaFields_2: RequisitesTable = [
  {
    ...details,
    items: [
      { name: 'legal_name', title: t('finance.legal_name_arm'), isRequired: true },
      ...numbers,
      { name: 'owner_name', title: t('finance.owner_name_arm'), isRequired: true },
      EMAIL,
    ],
  },
  address,
  taxes,
  bank,
];
