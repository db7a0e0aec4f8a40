import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/i18n';
import { PullUp } from '@/ui/windows/PullUp';
import { Text } from '@/ui/texts/Text';
import { colors, rem, spaces } from '@/ui/theme/theme';

/** Without time and address no courier can be searched for. */
export const EmptyTimeOrAddressPullUp = () => (
  <PullUp.Component
    isFilled
    isHideCloseBtn
    showStatic
    uid={PullUp.UID.ORDER_EMPTY_TIME_OR_ADDRESS}
    submitTitle={t('common.got_it')}
    onSubmit={(hide) => void hide()}
  >
    <View style={styles.page}>
      <MaterialIcons name="error-outline" size={rem(7)} color={colors.gray} />
      <Text kind="h3" centered>
        {t('order.empty_address_or_time')}
      </Text>
    </View>
  </PullUp.Component>
);

const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spaces.l,
    paddingHorizontal: spaces.xl,
    paddingBottom: rem(6),
  },
});
