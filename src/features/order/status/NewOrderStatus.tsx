import { StyleSheet, View } from 'react-native';

import { countItems } from '@/core/texts/countItems';
import { t } from '@/core/texts/i18n';
import { useAppSelector } from '@/store/hooks';
import type { OrderRecord } from '@/store/ordersNew/orderTypes';
import { getUserCurrency } from '@/store/userNew/selectors';
import { Price } from '@/ui/texts/Price';
import { colors, fontSizes, rem, spaces } from '@/ui/theme/theme';

import type { OrderViewProps } from '../orderView';
import { useOrderBusy } from '../useOrderBusy';
import { AcceptCountdown } from './AcceptCountdown';
import { StatusBlock, StatusText } from './StatusBlock';
import { statusButtons } from './statusButtons';

const listItems = ({ mainProducts, additionalProducts }: OrderRecord) => [
  ...mainProducts,
  ...additionalProducts.filter((product) => !product.is_delivery),
];

/** A new order: accept it or reject it. */
export function NewOrderStatus({
  orderUID,
  order,
  steps,
}: Pick<OrderViewProps, 'orderUID' | 'order' | 'steps'>) {
  const currency = useAppSelector(getUserCurrency);
  const busy = useOrderBusy(orderUID);
  return (
    <StatusBlock step="new" title={t('card.new')}>
      <View style={styles.row}>
        <View style={styles.texts}>
          <StatusText>{t('card.new_desc')}</StatusText>
          <StatusText>{countItems(listItems(order).length)}</StatusText>
        </View>
        <Price bold value={order.sum} currency={currency} layout={styles.sum} />
      </View>
      <View style={styles.buttons}>
        <statusButtons.Refuse hideDesk {...busy} onPress={steps.goToRefuseForm} testID="btn_order_refuse" />
        <statusButtons.Accept
          hideDesk
          {...busy}
          title={t('card.accept_btn')}
          onPress={() => void steps.acceptDefault()}
          testID="btn_order_accept"
        />
      </View>
      <AcceptCountdown timeEnd={order.timeBeforeTransfer} />
    </StatusBlock>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-end', justifyContent: 'space-between', gap: spaces.s },
  texts: { flexShrink: 1 },
  sum: { color: colors.white, fontSize: fontSizes.h1, lineHeight: rem(2) },
  buttons: { flexDirection: 'row', justifyContent: 'space-between' },
});
