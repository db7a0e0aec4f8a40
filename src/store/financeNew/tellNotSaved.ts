import type { ApiError } from '@/core/request/envelope';
import { t } from '@/core/texts/i18n';
import { dialogs } from '@/platform/dialogs';

/** Says that the requisites were not saved. What doesn't stand at a field of the form is told as the marketplace put it. */
export function tellNotSaved({ fields = {}, msg }: ApiError, isShownInForm = false) {
  const reason = isShownInForm ? undefined : Object.values(fields).filter(Boolean).join('\n') || msg;
  dialogs.alert(t('reg.finance_fields_errors_title'), reason || t('reg.finance_fields_errors_desc'), [
    { text: t('common.ok') },
  ]);
}
