import { t } from '@/core/texts/i18n';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { useHeaderSubmitParams } from '@/core/navigation/useHeaderSubmitParams';
import { dialogs } from '@/platform/dialogs';

import { HeaderBackButton, type HeaderBackButtonProps } from '../buttons/HeaderBackButton';

interface Props extends Omit<HeaderBackButtonProps, 'onPress'> {
  onPress?: () => void;
}

/** The way back from a form: what could be saved isn't lost without a question. */
export function HeaderLeft({ onPress, ...rest }: Props) {
  const { goBack } = useAppNavigation();
  const { active, onSubmit } = useHeaderSubmitParams();
  const leave = onPress ?? goBack;

  const press = () => {
    if (!active) {
      leave();
      return;
    }
    dialogs.alert(t('settings_united.want_save'), t('settings_united.will_lose'), [
      { text: t('settings_united.dont_save'), onPress: leave },
      { text: t('common.save'), onPress: onSubmit },
    ]);
  };
  return <HeaderBackButton {...rest} onPress={press} />;
}
