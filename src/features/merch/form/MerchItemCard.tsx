import FontAwesome from '@expo/vector-icons/FontAwesome';
import { memo, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/i18n';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { isTooMuch } from '@/store/merch/isTooMuch';
import { merchFormAddItem, merchFormRemoveItem, merchFormUpdateItem } from '@/store/merch/merchFormActions';
import { getMerchFormItem, getMerchItem } from '@/store/merch/selectors';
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

/** Something that can be ordered, and how much of it is. */
export const MerchItemCard = memo(function MerchItemCard({ id }: { id: number }) {
  const dispatch = useAppDispatch();
  const item = useAppSelector((state) => getMerchItem(state, id));
  const chosen = useAppSelector((state) => getMerchFormItem(state, id));
  const currency = useAppSelector(getUserCurrency);
  const [quantity, setQuantity] = useState(chosen?.quantity ?? ONE);
  if (!item) return null;
  const { name, description, photo, price, availableCount } = item;

  const onRemove = () => {
    setQuantity(ONE);
    dispatch(merchFormRemoveItem(id));
  };
  const onBlur = () => {
    if (readQuantity(quantity)) dispatch(merchFormUpdateItem(id, quantity, isTooMuch(item, quantity)));
    else setQuantity(chosen?.quantity ?? ONE);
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
        {chosen && <Text bold>{formatPrice(Number(chosen.quantity) * price, currency)}</Text>}
      </View>
      {chosen ? (
        <View style={styles.chosen}>
          <Touchable
            aria-label={t('common.delete')}
            feedback="fade"
            onPress={onRemove}
            style={styles.remove}
            testID="btn_merch_remove"
          >
            <FontAwesome name="trash-o" size={rem(1.3)} color={colors.error} />
          </Touchable>
          <Input
            title={t('profile.order_merch.products.product_card.amount_input.placeholder')}
            value={quantity}
            onChange={setQuantity}
            onEnd={onBlur}
            keyboardType="number-pad"
            hasError={chosen.hasCountError}
            layout={styles.quantity}
            testID="input_merch_quantity"
          />
        </View>
      ) : (
        <Button
          kind="outlined"
          icon={<FontAwesome name="shopping-basket" size={rem(1)} color={colors.greenText} />}
          title={t('profile.order_merch.products.product_card.add_btn')}
          onPress={() => dispatch(merchFormAddItem(item))}
          testID="btn_merch_add"
        />
      )}
      {chosen?.hasCountError && (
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
