import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/i18n';
import type { OrderRecord } from '@/store/ordersNew/orderTypes';
import { Button } from '@/ui/buttons/Button';
import { Screen } from '@/ui/screens/Screen';
import { Text } from '@/ui/texts/Text';
import { colors, radii, rem, spaces } from '@/ui/theme/theme';

import { CancelledOrder } from './CancelledOrder';

interface Props {
  order: OrderRecord;
  goBack: () => void;
}

function explain({ refuse_type_reason: refusedBy, refuseReason, wasDeleted }: OrderRecord) {
  if (refusedBy === 'client') return { title: t('order.client_canceled'), text: refuseReason };
  if (wasDeleted) return { title: t('order.was_deleted'), text: t('order.was_deleted_desc') };
  return { title: t('manager_status.refused') };
}

/** Stands in place of an order that isn't the shop's any more. */
export function OrderGoneOverlay({ order, goBack }: Props) {
  const { title, text } = explain(order);
  return (
    <Screen edges={['bottom']} style={styles.page}>
      <CancelledOrder width={rem(9)} />
      <View style={styles.card}>
        <MaterialIcons name="cancel" size={rem(1.8)} color={colors.error} />
        <View style={styles.texts}>
          <Text kind="h3" role="heading" color={colors.error}>
            {title}
          </Text>
          {!!text && <Text>{text}</Text>}
        </View>
      </View>
      <Button
        kind="outlined"
        title={t('order.to_list')}
        width="100%"
        onPress={goBack}
        testID="btn_order_gone_back"
      />
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: { alignItems: 'center', justifyContent: 'center', gap: spaces.xl, paddingHorizontal: spaces.l },
  card: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    alignItems: 'flex-start',
    gap: spaces.m,
    padding: spaces.l,
    borderWidth: 1,
    borderColor: colors.line,
    borderRadius: radii.card,
  },
  texts: { flex: 1, gap: spaces.xs, paddingTop: rem(0.1) },
});
