import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/i18n';
import type { TextKey } from '@/core/texts/TextKey';
import { useAppSelector } from '@/store/hooks';
import type { OrderRecord } from '@/store/ordersNew/orderTypes';
import { isUserCourier } from '@/store/role/selectors';
import { IconButton } from '@/ui/buttons/IconButton';
import { Text } from '@/ui/texts/Text';
import { colors, spaces } from '@/ui/theme/theme';
import { PullUp, usePullUp } from '@/ui/windows/PullUp';

import { canEnterDelivery } from '../../deliveryRules';

interface Props {
  order: OrderRecord;
  text: TextKey;
}

/** What the recipient has to say yet. Where the marketplace is asking them already, a question mark tells of that. */
export function ToBeAsked({ order, text }: Props) {
  const { show } = usePullUp();
  const isCourier = useAppSelector(isUserCourier);
  return (
    <View style={styles.line}>
      <Text color={colors.brownText} style={styles.text}>
        {t(text)}
      </Text>
      {order.isUltraViolence && canEnterDelivery(order, isCourier) && (
        <IconButton
          icon="help-outline"
          label={t('order.qv_delivery_only.empty_time_address_modal_title')}
          onPress={() => show(PullUp.UID.QV_DELIVERY_ONLY_EMPTY_DATA)}
          testID="btn_order_asked"
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: spaces.s },
  text: { flex: 1 },
});
