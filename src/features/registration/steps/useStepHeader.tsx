import { useRoute } from '@react-navigation/native';
import { useMemo } from 'react';

import { t } from '@/core/texts/i18n';
import { useRouteParams } from '@/core/navigation/useAppNavigation';
import { useHeaderSubmitParams } from '@/core/navigation/useHeaderSubmitParams';
import { ButtonKit } from '@/ui/buttons/ButtonKit';
import { HeaderLeft } from '@/ui/screens/HeaderLeft';
import { useScreenHeader } from '@/ui/screens/useScreenHeader';

const back = <HeaderLeft />;

/** The header of a step that is sent from there. */
export function useStepHeader() {
  const { active = false, onSubmit } = useHeaderSubmitParams();
  const { hideBackBtn } = useRouteParams<'RegistrationRefCode'>();
  const { name } = useRoute();
  const right = useMemo(
    () => <ButtonKit.Nav scene={name} title={t('common.next')} disabled={!active} onPress={onSubmit} />,
    [name, active, onSubmit],
  );
  useScreenHeader({ title: t('reg.reg'), left: hideBackBtn ? null : back, right });
}
