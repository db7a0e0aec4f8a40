import { useCallback } from 'react';

import { t } from '@/core/texts/i18n';
import { didSucceed, getResult } from '@/core/request/envelope';
import { dialogs } from '@/platform/dialogs';
import * as sessionActions from '@/store/auth/sessionActions';
import { useAppSelector } from '@/store/hooks';
import { useRequest } from '@/store/useRequest';
import { isUserRemoveFetching } from '@/store/userNew/selectors';
import { useIsOpen } from '@/ui/screens/useIsOpen';
import * as userActions from '@/store/userNew/userActions';

/**
 * The end of an account, once the user has confirmed it. The server removes it at once, or says in a notice what
 * happens next: then the user stays signed in, as after a refusal.
 */
export function useAccountRemoval() {
  const send = useRequest({ isOpen: useIsOpen() });

  const ask = useCallback(() => {
    const remove = async () => {
      const answer = await send(userActions.fetchUserRemove());
      if (!answer || !didSucceed(answer)) return;
      const notice = getResult<{ title?: string; description?: string }>({ payload: answer.value });
      if (notice?.title && notice.description) {
        dialogs.alert(notice.title, notice.description, [{ text: t('common.ok') }]);
      } else void send(sessionActions.logout());
    };
    dialogs.alert(t('settings.delete_acc_confirm'), t('settings.delete_acc_confirm_desc'), [
      { text: t('settings.delete_acc_no'), style: 'cancel' },
      { text: t('settings.delete_acc_yes'), style: 'destructive', onPress: () => void remove() },
    ]);
  }, [send]);
  return { ask, isAsking: useAppSelector(isUserRemoveFetching) };
}
