import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/i18n';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { showProduct } from '@/store/products/productStep';
import type { ShownProduct } from '@/store/products/types';
import { getUserCurrency } from '@/store/userNew/selectors';
import { Touchable } from '@/ui/buttons/Touchable';
import { ToggleSwitch } from '@/ui/fields/ToggleSwitch';
import { formatPrice } from '@/ui/texts/formatPrice';
import { Text } from '@/ui/texts/Text';
import { colors, radii, rem, spaces, textScale } from '@/ui/theme/theme';

import { hasFigures, isShown, isSoldOut } from './describeProduct';
import { ProductRowPhoto } from './ProductRowPhoto';
import { ProductRowStatistics } from './ProductRowStatistics';
import { ProductStatusLine } from './ProductStatusLine';

const TOP_HEIGHT = rem(7) * textScale;
const ROW_HEIGHT = rem(9.9) * textScale;

export const heightOf = (product: ShownProduct) => (hasFigures(product) ? ROW_HEIGHT : TOP_HEIGHT);

interface Props {
  product: ShownProduct;
  isShopClosed: boolean;
  onPress: (product: ShownProduct) => void;
  onStock: (product: ShownProduct) => void;
  onRecommendations: (keys: string[]) => void;
  testID: string;
}

/** A product of the shop at a glance, with what is changed most often. */
export const ProductRow = memo(function ProductRow(props: Props) {
  const { product, isShopClosed, onPress, onStock, onRecommendations, testID } = props;
  const open = () => onPress(product);
  return (
    <Touchable
      // It holds buttons: a screen reader goes into it, and opens the product by its name.
      role="group"
      accessible={false}
      height={heightOf(product)}
      onPress={open}
      style={[styles.card, { height: heightOf(product) }]}
      testID={testID}
    >
      <View style={styles.top}>
        <ProductRowPhoto product={product} onStock={onStock} />
        <View style={styles.info}>
          <View style={styles.head}>
            <Touchable feedback="fade" height={NAME_HEIGHT} onPress={open} style={styles.name}>
              <Text kind="d2" bold numberOfLines={2} style={styles.nameText}>
                {product.name || t('product.empty_name')}
              </Text>
            </Touchable>
            {product.isTemporary ? <View style={styles.noSwitch} /> : <VisibilitySwitch product={product} />}
          </View>
          <Prices product={product} />
          <ProductStatusLine product={product} isShopClosed={isShopClosed} />
        </View>
      </View>
      {hasFigures(product) && (
        <ProductRowStatistics
          product={product}
          isShopClosed={isShopClosed}
          onRecommendations={onRecommendations}
        />
      )}
    </Touchable>
  );
});

function VisibilitySwitch({ product }: { product: ShownProduct }) {
  const dispatch = useAppDispatch();
  return (
    <View style={styles.switch}>
      <ToggleSwitch
        isPatient
        checked={isShown(product)}
        disabled={isSoldOut(product)}
        label={t('products.show_product')}
        onPress={(isOn) => dispatch(showProduct(product.id!, isOn))}
        testID={`switch_product_${product.id}`}
      />
    </View>
  );
}

function Prices({ product: { isTemporary, cost, final_cost: finalCost } }: { product: ShownProduct }) {
  const currency = useAppSelector(getUserCurrency);
  const price = isTemporary ? cost : finalCost || '0';
  return (
    <View style={styles.prices}>
      <Text bold>{price ? formatPrice(price, currency) : ''}</Text>
      {!isTemporary && Number(cost) !== Number(finalCost) && (
        <Text kind="d2" color={colors.quietText} style={styles.oldPrice}>
          {formatPrice(cost, currency)}
        </Text>
      )}
    </View>
  );
}

const NAME_HEIGHT = rem(1.1);
const TOP = rem(0.4);

const styles = StyleSheet.create({
  card: {
    marginHorizontal: spaces.m,
    borderWidth: 1,
    borderColor: colors.line,
    borderRadius: radii.card,
    overflow: 'hidden',
    backgroundColor: colors.white,
  },
  top: { height: TOP_HEIGHT - 2, flexDirection: 'row' },
  info: { flex: 1, paddingHorizontal: spaces.m, paddingTop: TOP },
  // A finger that misses the switch by a little still switches: above it up to the edge, and over the price.
  head: { zIndex: 1, flexDirection: 'row', alignItems: 'flex-start', gap: spaces.s },
  switch: { marginTop: spaces.m - TOP, marginBottom: TOP - spaces.m },
  name: { flex: 1 },
  nameText: { lineHeight: NAME_HEIGHT },
  noSwitch: { width: 39 },
  prices: { height: rem(1.3), flexDirection: 'row', alignItems: 'baseline', gap: spaces.s },
  oldPrice: { textDecorationLine: 'line-through' },
});
