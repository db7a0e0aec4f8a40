import { t } from '@/core/texts/i18n';
import { dialogs } from '@/platform/dialogs';

/** Says that an order isn't with the marketplace as it was typed, and why when that is known. */
export const tellUnsaved = (reason?: string) =>
  dialogs.alert(
    t('profile.order_merch.order_details.unsaved_alert.title'),
    reason || t('profile.order_merch.order_details.unsaved_alert.subtitle'),
    [{ text: t('common.ok') }],
  );
