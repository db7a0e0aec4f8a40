import { t } from '@/core/texts/i18n';

import { EMAIL } from './common';
import type { RequisitesTable } from './RequisitesTable';

/** A company, there and wherever no other table holds. The names are those of the Russian counterparts. */
export const usaFields_2: RequisitesTable = [
  {
    key: 'company',
    name: t('reg.fields_group_company'),
    items: [
      { name: 'legal_name', title: t('reg.field_legalname_usa'), isRequired: true },
      { name: 'ogrn', title: t('reg.field_ogrn_usa'), isRequired: true },
      { name: 'inn', title: t('reg.field_inn_usa'), isRequired: true },
      EMAIL,
      { name: 'legal_address', title: t('reg.field_legaladdress_usa'), isRequired: true },
    ],
  },
  {
    key: 'bank',
    name: t('reg.fields_group_bank'),
    items: [
      { name: 'bank', title: t('reg.field_bank'), isRequired: true },
      { name: 'bik', title: t('reg.field_bik_usa'), isRequired: true },
      { name: 'rs', title: t('reg.field_rs'), isRequired: true },
    ],
  },
];
