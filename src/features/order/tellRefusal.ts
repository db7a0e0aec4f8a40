import { t } from '@/core/i18n';
import { didSucceed, getFirstError } from '@/core/request/envelope';
import type { Outcome } from '@/core/store/types';
import { dialogs } from '@/platform/dialogs';

/** Says why the marketplace refused: a sheet that closes after any answer would look like a success. */
export function tellRefusal(answer?: Outcome) {
  if (!answer || didSucceed(answer)) return;
  const reason = getFirstError({ payload: answer.value })?.msg;
  dialogs.alert(t('common.was_error'), reason || t('common.was_error_chat_support'), [
    { text: t('common.ok') },
  ]);
}
