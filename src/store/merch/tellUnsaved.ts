import { t } from '@/core/texts/i18n';
import { dialogs } from '@/platform/dialogs';
import { reasonOf, type Ending } from '@/store/changes/defineChange';

/** Says that an order isn't with the marketplace as it was typed, and why when that is known. */
export function tellUnsaved(ending: Ending) {
  if (ending.status === 'done') return;
  dialogs.alert(
    t('profile.order_merch.order_details.unsaved_alert.title'),
    reasonOf(ending) || t('profile.order_merch.order_details.unsaved_alert.subtitle'),
    [{ text: t('common.ok') }],
  );
}
