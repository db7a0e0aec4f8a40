import { t } from '@/core/texts/i18n';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { TextLink } from '@/ui/buttons/TextLink';

/** The way on for whoever signs up with a number that works in a shop already. */
export function LoginInstead({ phone }: { phone: string }) {
  const { leaveFor } = useAppNavigation();
  return (
    <TextLink
      onPress={() => leaveFor('Login', { screen: 'Phone', params: { phone } })}
      testID="btn_login_instead"
    >
      {t('start.authorize')}
    </TextLink>
  );
}
