import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { t } from '@/core/texts/i18n';

import { usePayoutRoad } from '../usePayoutRoad';
import { FinanceInfoLayout } from './FinanceInfoLayout';

/** What a payout method is for. */
export function FinanceInfoScreen() {
  const { navigate } = useAppNavigation();
  const { isRegistration, params } = usePayoutRoad();
  return (
    <FinanceInfoLayout
      title={t('finance.set_method_title')}
      text={t('finance.set_method_text')}
      onSubmit={() =>
        isRegistration
          ? navigate('RegistrationFinanceType')
          : navigate('SettingsFinanceType', { mode: params.mode })
      }
    />
  );
}
