import { useRoute } from '@react-navigation/native';

import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { t } from '@/core/texts/i18n';
import { dialogs } from '@/platform/dialogs';

import { usePayoutParams } from './usePayoutParams';

/**
 * The screens that set up how a shop is paid stand on two roads: the registration of a new shop, and the settings. The
 * route's name tells them apart.
 */
export function usePayoutRoad() {
  const isRegistration = useRoute().name.startsWith('Registration');
  const { mode, ...params } = usePayoutParams();
  const { leaveFor, returnTo } = useAppNavigation();
  return {
    isRegistration,
    params: { ...params, mode: isRegistration ? ('register' as const) : mode },
    /** Where the road leads once the server has taken a card or an address. */
    finish: () => {
      if (isRegistration) return leaveFor('OrdersList');
      returnTo(mode === 'before-finance' ? 'ProgressMenu' : 'SettingsFinanceMethods');
      dialogs.alert(t('settings.success'), undefined, [{ text: t('common.ok') }]);
    },
  };
}
