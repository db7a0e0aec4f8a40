import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { t } from '@/core/texts/i18n';

import { RoadFrame } from '../RoadFrame';
import { usePayoutRoad } from '../usePayoutRoad';
import { FinanceInfoLayout } from './FinanceInfoLayout';

/** How little a card takes, before one is entered. */
export function FinanceCardInfoScreen() {
  const { navigate } = useAppNavigation();
  const { isRegistration, params } = usePayoutRoad();
  return (
    <RoadFrame>
      <FinanceInfoLayout
        title={t('common.attention')}
        text={t('finance.card_warning')}
        onSubmit={() =>
          isRegistration
            ? navigate('RegistrationFinanceCard')
            : navigate('SettingsFinanceCard', { mode: params.mode })
        }
      />
    </RoadFrame>
  );
}
