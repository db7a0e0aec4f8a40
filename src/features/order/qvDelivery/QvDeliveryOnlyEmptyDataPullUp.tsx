import { StyleSheet, View } from 'react-native';

import { t } from '@/core/i18n';
import { PullUp } from '@/ui/PullUp';
import { Text } from '@/ui/Text';
import { colors, spaces } from '@/ui/theme';

/** The marketplace is asking the recipient for address and time. */
export const QvDeliveryOnlyEmptyDataPullUp = () => (
  <PullUp.Component
    fillAll
    isFilled
    uid={PullUp.UID.QV_DELIVERY_ONLY_EMPTY_DATA}
    submitTitle={t('common.got_it')}
    onSubmit={(hide) => void hide()}
  >
    <View style={styles.page}>
      <Text kind="h3">{t('order.qv_delivery_only.empty_time_address_modal_title')}</Text>
      <Text color={colors.quietText}>{t('order.qv_delivery_only.empty_time_address_modal_desc')}</Text>
    </View>
  </PullUp.Component>
);

const styles = StyleSheet.create({ page: { paddingHorizontal: spaces.l, gap: spaces.m } });
