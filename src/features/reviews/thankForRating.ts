import { t } from '@/core/texts/i18n';
import { dialogs } from '@/platform/dialogs';

/** Thanks for a rating that has arrived, then leaves. */
export const thankForRating = (leave: () => void) =>
  dialogs.alert(t('reviews.thanks'), t('reviews.thanks_desc'), [{ text: t('common.ok'), onPress: leave }], {
    onDismiss: leave,
  });
