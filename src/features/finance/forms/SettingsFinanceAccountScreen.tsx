import { useMemo } from 'react';

import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { useHeaderSubmitParams } from '@/core/navigation/useHeaderSubmitParams';
import { t } from '@/core/texts/i18n';
import { RequisitesFormHost } from '@/features/requisites/RequisitesFormHost';
import { dialogs } from '@/platform/dialogs';
import { ButtonKit } from '@/ui/buttons/ButtonKit';
import { useScreenHeader } from '@/ui/screens/useScreenHeader';

import { usePayoutParams } from '../usePayoutParams';

/** The requisites of the bank account, among the settings. */
export function SettingsFinanceAccountScreen() {
  const { active = false, onSubmit } = useHeaderSubmitParams();
  const { mode } = usePayoutParams();
  const { goBack, returnTo } = useAppNavigation();
  const right = useMemo(
    () => (
      <ButtonKit.Nav
        scene="SettingsFinanceAccount"
        title={t('common.save')}
        disabled={!active}
        onPress={onSubmit}
      />
    ),
    [active, onSubmit],
  );
  useScreenHeader({ right });

  const finish = () => {
    if (mode === 'before-finance') returnTo('ProgressMenu');
    else goBack();
    dialogs.alert(t('settings.success'), undefined, [{ text: t('common.ok') }]);
  };
  return <RequisitesFormHost mode="edit" onSuccess={finish} />;
}
