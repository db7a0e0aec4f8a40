import { t } from '@/core/texts/i18n';
import { dialogs } from '@/platform/dialogs';

/** For what can't be saved as it is. */
export const askToLeave = (leave: () => void) =>
  dialogs.alert(t('leaving.title'), t('leaving.desc'), [
    { text: t('common.cancel'), style: 'cancel' },
    { text: t('leaving.leave'), style: 'destructive', onPress: leave },
  ]);
