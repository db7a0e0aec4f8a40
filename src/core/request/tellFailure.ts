import { t } from '@/core/texts/i18n';
import { dialogs } from '@/platform/dialogs';

/** Says that something didn't happen, and why when that is known. */
export const tellFailure = (reason?: string) =>
  dialogs.alert(t('common.was_error'), reason || t('common.was_error_chat_support'), [
    { text: t('common.ok') },
  ]);
