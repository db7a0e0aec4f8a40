import FontAwesome from '@expo/vector-icons/FontAwesome';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/i18n';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { useAppSelector } from '@/store/hooks';
import type { MerchOrder } from '@/store/merch/types';
import { getUserCurrency } from '@/store/userNew/selectors';
import { Touchable } from '@/ui/buttons/Touchable';
import { Text } from '@/ui/texts/Text';
import { colors, radii, rem, spaces } from '@/ui/theme/theme';

import { MerchItemRow } from '../parts/MerchItemRow';
import { StatusChip } from '../parts/StatusChip';

/** The order that brings the rest of the items in a parcel of its own. It opens in the place of this one. */
export function RelatedOrder({ order }: { order: MerchOrder }) {
  const { merch_order_couple_id: id, merch_order_coupled: related } = order;
  const { replace } = useAppNavigation();
  const currency = useAppSelector(getUserCurrency);
  if (!id || !related?.items.length) return null;
  return (
    <View style={styles.block}>
      <Text kind="h3" role="heading">
        {t('profile.order_merch.order.second_order_subtitle')}
      </Text>
      <Touchable
        feedback="fade"
        onPress={() => replace('MerchOrderItem', { id })}
        style={styles.card}
        testID="btn_merch_related"
      >
        <View style={styles.head}>
          <Text bold style={styles.title}>
            {t('profile.order_merch.order.order_title', { order: id })}
          </Text>
          <StatusChip status={related.status} />
          <FontAwesome name="angle-right" size={rem(1.3)} color={colors.disabled} />
        </View>
        <Text kind="d2" bold>
          {t('profile.order_merch.order.products_subtitle')}
        </Text>
        {related.items.map((item) => (
          <MerchItemRow key={item.merch_product_id} item={item} currency={currency} />
        ))}
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: spaces.m },
  card: {
    gap: spaces.m,
    padding: spaces.l,
    borderWidth: 1,
    borderColor: colors.line,
    borderRadius: radii.card,
  },
  head: { flexDirection: 'row', alignItems: 'center', gap: spaces.s },
  title: { flex: 1 },
});
