import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/i18n';
import { DELIVERY_TYPE, ORDER_STATUS, PAYMENT_STATUS } from '@/store/merch/merchConstants';
import { ORDER_STATUS_TEXT, PAYMENT_STATUS_TEXT } from '@/store/merch/merchTexts';
import type { MerchOrder } from '@/store/merch/types';
import { CopyButton } from '@/ui/buttons/CopyButton';
import { Text } from '@/ui/texts/Text';
import { colors, spaces } from '@/ui/theme/theme';

import { Chip, CHIP_LOOKS } from '../parts/Chip';
import { findPayment } from './orderRules';

const { NEW, ACCEPTED, READY, DELIVERY, COMPLETED, CANCELED, RETURN } = ORDER_STATUS;

const LINES: Record<number, 'created' | 'accepted' | 'ready' | 'sent'> = {
  [NEW]: 'created',
  [ACCEPTED]: 'accepted',
  [READY]: 'ready',
  [DELIVERY]: 'sent',
};

function explain({ status, refuse_reason_comment }: MerchOrder): string | undefined {
  if (status === CANCELED) return refuse_reason_comment;
  return LINES[status] && t(`profile.order_merch.order.${LINES[status]}_subtext`);
}

const TRACKED: number[] = [DELIVERY_TYPE.CDEK_HOUSE, DELIVERY_TYPE.CDEK_PVZ, DELIVERY_TYPE.POST];
const UNDER_WAY: number[] = [DELIVERY, COMPLETED, RETURN];

/** Where the order is now. */
export function OrderStatus({ order }: { order: MerchOrder }) {
  const { status, delivery_type, track_number } = order;
  const explanation = explain(order);
  const payment = findPayment(order);
  const paymentText = PAYMENT_STATUS_TEXT[payment ?? NaN];
  return (
    <View style={styles.block}>
      <View style={styles.line}>
        <Text kind="h1" role="heading" level={2} style={styles.status} testID="merch_status">
          {ORDER_STATUS_TEXT[status]}
        </Text>
        {!!paymentText && (
          <Chip look={payment === PAYMENT_STATUS.PAID ? CHIP_LOOKS.good : CHIP_LOOKS.bad}>{paymentText}</Chip>
        )}
      </View>
      {!!explanation && (
        <Text kind="d2" color={colors.quietText}>
          {explanation}
        </Text>
      )}
      {!!track_number && TRACKED.includes(delivery_type) && UNDER_WAY.includes(status) && (
        <View style={styles.line}>
          <Text style={styles.track}>
            {`${t('profile.order_merch.order.tracking_text')} `}
            <Text kind="inherit" bold>
              {track_number}
            </Text>
          </Text>
          <CopyButton text={track_number} testID="btn_track_copy" />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: spaces.s },
  line: { flexDirection: 'row', alignItems: 'center', gap: spaces.s },
  status: { flex: 1 },
  track: { flexShrink: 1 },
});
