import FontAwesome from '@expo/vector-icons/FontAwesome';
import { memo, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/i18n';
import { useAppSelector } from '@/store/hooks';
import type { MerchItem } from '@/store/merch/types';
import { getUserCurrency } from '@/store/userNew/selectors';
import { Button } from '@/ui/buttons/Button';
import { Touchable } from '@/ui/buttons/Touchable';
import { Input } from '@/ui/fields/Input';
import { Photo } from '@/ui/photos/Photo';
import { formatPrice } from '@/ui/texts/formatPrice';
import { Text } from '@/ui/texts/Text';
import { colors, radii, rem, spaces } from '@/ui/theme/theme';

import { readQuantity } from './readQuantity';

const ONE = '1';

interface Props {
  item: MerchItem;
  /** How many are ordered; nothing when none are. */
  wanted?: string;
  isTooMuch?: boolean;
  onChange: (id: number, wanted?: string) => void;
}

/** Something that can be ordered, and how much of it is. */
export const MerchItemCard = memo(function MerchItemCard({ item, wanted, isTooMuch, onChange }: Props) {
  const currency = useAppSelector(getUserCurrency);
  /** What is typed until the field is left. */
  const [typed, setTyped] = useState<string>();
  const { id, name, description, photo, price, availableCount } = item;

  const onBlur = () => {
    const count = readQuantity(typed ?? '');
    if (count) onChange(id, String(count));
    setTyped(undefined);
  };

  return (
    <View style={styles.card} testID={`merch_item_${id}`}>
      <Photo uri={photo} sign="mark" style={styles.photo} />
      <View>
        <Text kind="h3">{name}</Text>
        {!!description && (
          <Text kind="d2" color={colors.quietText}>
            {description}
          </Text>
        )}
      </View>
      <View style={styles.prices}>
        <Text bold>{`${formatPrice(price, currency) ?? ''}/шт.`}</Text>
        {wanted && <Text bold>{formatPrice(Number(wanted) * price, currency)}</Text>}
      </View>
      {wanted ? (
        <View style={styles.chosen}>
          <Touchable
            aria-label={t('common.delete')}
            feedback="fade"
            onPress={() => onChange(id)}
            style={styles.remove}
            testID="btn_merch_remove"
          >
            <FontAwesome name="trash-o" size={rem(1.3)} color={colors.error} />
          </Touchable>
          <Input
            title={t('profile.order_merch.products.product_card.amount_input.placeholder')}
            value={typed ?? wanted}
            onChange={setTyped}
            onEnd={onBlur}
            keyboardType="number-pad"
            hasError={isTooMuch}
            layout={styles.quantity}
            testID="input_merch_quantity"
          />
        </View>
      ) : (
        <Button
          kind="outlined"
          icon={<FontAwesome name="shopping-basket" size={rem(1)} color={colors.greenText} />}
          title={t('profile.order_merch.products.product_card.add_btn')}
          onPress={() => onChange(id, ONE)}
          testID="btn_merch_add"
        />
      )}
      {isTooMuch && (
        <Text kind="d2" color={colors.error} role="alert">
          {t('profile.order_merch.products.product_card.amount_input.amount_error', {
            value: availableCount ?? '',
          })}
        </Text>
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  card: { gap: spaces.m, paddingBottom: spaces.l, borderBottomWidth: 1, borderColor: colors.line },
  photo: { width: '100%', aspectRatio: 1, borderRadius: radii.card },
  prices: { flexDirection: 'row', justifyContent: 'space-between', gap: spaces.m },
  chosen: { flexDirection: 'row', gap: spaces.m },
  remove: {
    width: rem(3.2),
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: colors.error,
    borderRadius: radii.field,
  },
  quantity: { flex: 1 },
});
