import { t } from '@/core/texts/i18n';

import type { RequisitesField } from './RequisitesTable';

/** What the tables of many countries share. */

export const DATE = '##.##.####';

export const CHAT_TEXT = t('reg.fields_group_personal_chat');

export const EMAIL: RequisitesField = {
  name: 'email',
  title: t('finance.account_detail_documents_email_placeholder'),
  isRequired: true,
};

export const MAILING_ADDRESS: RequisitesField = {
  name: 'mailing_address',
  title: t('reg.field_mailaddress'),
  isRequired: true,
};
