import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/i18n';
import { unixToDateFormatter } from '@/core/time/time';
import { PAYMENT_STATUS } from '@/store/merch/merchConstants';
import { PAYMENT_STATUS_TEXT } from '@/store/merch/merchTexts';
import type { MerchOrder } from '@/store/merch/types';
import { Touchable } from '@/ui/buttons/Touchable';
import { Text } from '@/ui/texts/Text';
import type { MaterialIconsName } from '@/ui/theme/iconNames';
import { colors, fontSizes, rem, spaces } from '@/ui/theme/theme';

import { findPayment } from '../order/orderRules';
import { StatusChip } from '../parts/StatusChip';

const PAYMENT_ICONS: Record<number, MaterialIconsName> = {
  [PAYMENT_STATUS.WITHOUT_PAYMENT]: 'schedule',
  [PAYMENT_STATUS.AWAITING_PAYMENT]: 'schedule',
  [PAYMENT_STATUS.PAID]: 'check-circle-outline',
};

interface Props {
  order: MerchOrder;
  onPress: (id: number) => void;
}

/** An order at a glance. */
export const MerchOrderRow = memo(function MerchOrderRow({ order, onPress }: Props) {
  const { id, status, created_at } = order;
  const payment = findPayment(order);
  return (
    <Touchable feedback="fade" onPress={() => onPress(id)} style={styles.row} testID={`merch_order_${id}`}>
      <View style={styles.line}>
        <Text bold style={styles.title}>
          {t('profile.order_merch.order.order_title', { order: id })}
        </Text>
        <StatusChip status={status} />
      </View>
      <View style={styles.line}>
        <Text kind="d2" color={colors.quietText} style={styles.title}>
          {created_at
            ? t('profile.order_merch.order_card.date_text', { date: unixToDateFormatter(created_at) })
            : ''}
        </Text>
        {payment !== undefined && (
          <View style={styles.payment}>
            <MaterialIcons
              name={PAYMENT_ICONS[payment] ?? 'highlight-off'}
              size={fontSizes.d1}
              color={colors.quietText}
            />
            <Text kind="d2" color={colors.quietText}>
              {PAYMENT_STATUS_TEXT[payment]}
            </Text>
          </View>
        )}
      </View>
    </Touchable>
  );
});

const styles = StyleSheet.create({
  row: {
    minHeight: rem(3.5),
    justifyContent: 'center',
    gap: spaces.s,
    paddingVertical: spaces.m,
    borderBottomWidth: 1,
    borderColor: colors.line,
  },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: spaces.s },
  title: { flexShrink: 1, flexGrow: 1 },
  payment: { flexDirection: 'row', alignItems: 'center', gap: spaces.xs },
});
