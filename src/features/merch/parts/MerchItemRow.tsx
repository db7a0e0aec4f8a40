import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/i18n';
import type { MerchFormItem, MerchOrderItem } from '@/store/merch/types';
import { Photo } from '@/ui/photos/Photo';
import { Price } from '@/ui/texts/Price';
import { Text } from '@/ui/texts/Text';
import { colors, fontSizes, radii, rem, spaces } from '@/ui/theme/theme';

interface Props {
  item: Pick<MerchFormItem | MerchOrderItem, 'name' | 'photo' | 'price' | 'quantity'>;
  currency: string;
}

/** An item of an order, with what it comes to. */
export const MerchItemRow = ({ item: { name, photo, price, quantity }, currency }: Props) => (
  <View style={styles.row}>
    <Photo uri={photo} sign="mark" style={styles.photo} />
    <View style={styles.texts}>
      <Text numberOfLines={2}>{name}</Text>
      <View style={styles.line}>
        {quantity !== undefined && (
          <>
            <Text kind="d2" color={colors.quietText}>
              {t('profile.order_merch.order.product_card.amount_text', { value: quantity })}
            </Text>
            <Price bold value={price * Number(quantity)} currency={currency} layout={styles.price} />
          </>
        )}
      </View>
    </View>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: spaces.m },
  photo: { width: rem(4.6875), height: rem(4.6875), borderRadius: radii.field },
  texts: { flex: 1, justifyContent: 'space-between', paddingVertical: spaces.xs },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: spaces.s },
  price: { fontSize: fontSizes.d2 },
});
