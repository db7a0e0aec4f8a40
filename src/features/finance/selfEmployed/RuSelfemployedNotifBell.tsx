import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { StyleSheet } from 'react-native';

import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { t } from '@/core/texts/i18n';
import { SELF_EMPLOYED } from '@/features/requisites/SELF_EMPLOYED';
import { ruSelfEmployed_notifGetUnreadCount } from '@/store/financeNew/ruSelfemployedActions';
import { getFinanceAccount, getFinanceChosen, getRuSENotifUnreadCount } from '@/store/financeNew/selectors';
import { useAppSelector } from '@/store/hooks';
import { isRussiaCountry } from '@/store/shop/countrySelectors';
import type { RootState } from '@/store/types';
import { useLoading } from '@/store/useLoading';
import { Touchable } from '@/ui/buttons/Touchable';
import { UnreadDot } from '@/ui/states/UnreadDot';
import { colors, rem, sizes } from '@/ui/theme/theme';

const isPaidAsSelfEmployed = (state: RootState) =>
  isRussiaCountry(state) &&
  getFinanceChosen(state) === 'rs' &&
  getFinanceAccount(state).business_form === SELF_EMPLOYED;

/** The way to what the tax service writes to a self-employed shop. */
export const RuSelfemployedNotifBell = () => (useAppSelector(isPaidAsSelfEmployed) ? <Bell /> : null);

function Bell() {
  const { navigate } = useAppNavigation();
  const unread = useAppSelector(getRuSENotifUnreadCount);
  useLoading(ruSelfEmployed_notifGetUnreadCount());
  return (
    <Touchable
      aria-label={t('profile.requisites.notifications.title')}
      feedback="fade"
      onPress={() => navigate('RuSelfemployedNotifList')}
      style={styles.button}
      testID="btn_tax_notices"
    >
      <MaterialIcons name="notifications-none" size={rem(1.4)} color={colors.black} />
      <UnreadDot hasUnread={unread > 0} layout={styles.dot} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: { width: sizes.touch, height: sizes.touch, alignItems: 'center', justifyContent: 'center' },
  dot: { position: 'absolute', top: sizes.touch / 2 - rem(0.65), left: sizes.touch / 2 + rem(0.1) },
});
