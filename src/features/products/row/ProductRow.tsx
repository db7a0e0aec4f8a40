import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { useAppSelector } from '@/store/hooks';
import type { ShownProduct } from '@/store/products/types';
import { getUserCurrency } from '@/store/userNew/selectors';
import { Touchable } from '@/ui/buttons/Touchable';
import { Text } from '@/ui/texts/Text';
import { colors, radii, rem, spaces, textScale } from '@/ui/theme/theme';

import { CONTROL_HEIGHT } from './CONTROL_HEIGHT';
import { describeRow, hasFigures } from './describeRow';
import { FIGURES_HEIGHT, ProductRowFigures } from './ProductRowFigures';
import { ProductRowPhoto } from './ProductRowPhoto';
import { ProductRowState } from './ProductRowState';

const TOP_HEIGHT = rem(5.6) * textScale + CONTROL_HEIGHT;
/** Of a product that customers see. */
export const FULL_HEIGHT = TOP_HEIGHT + FIGURES_HEIGHT;

export const heightOf = (product: ShownProduct) => (hasFigures(product) ? FULL_HEIGHT : TOP_HEIGHT);

interface Props {
  product: ShownProduct;
  isShopClosed: boolean;
  onPress: (product: ShownProduct) => void;
  onStock: (product: ShownProduct) => void;
  onRecommendations: (keys: string[]) => void;
  testID: string;
}

/**
 * A product of the shop at a glance. What is changed most often stands in one line, at the same place of every row: the
 * stock, the star, and whether customers see it.
 */
export const ProductRow = memo(function ProductRow(props: Props) {
  const { product, isShopClosed, onPress, onStock, onRecommendations, testID } = props;
  const view = describeRow(product, useAppSelector(getUserCurrency), isShopClosed);
  const open = () => onPress(product);
  const height = heightOf(product);
  return (
    <Touchable
      // It holds buttons: a screen reader goes into it, and opens the product by its name.
      role="group"
      accessible={false}
      height={height}
      onPress={open}
      style={[styles.card, { height }]}
      testID={testID}
    >
      <View style={styles.top}>
        <ProductRowPhoto view={view} id={product.id} onStock={() => onStock(product)} />
        <View style={styles.info}>
          <Touchable feedback="fade" onPress={open}>
            <Text kind="d2" bold numberOfLines={2} style={styles.name}>
              {view.name}
            </Text>
          </Touchable>
          <View style={styles.prices}>
            <Text bold numberOfLines={1} style={styles.price}>
              {view.price}
            </Text>
            {!!view.oldPrice && (
              <Text kind="d2" color={colors.quietText} numberOfLines={1} style={styles.oldPrice}>
                {view.oldPrice}
              </Text>
            )}
          </View>
          <ProductRowState view={view} product={product} />
        </View>
      </View>
      <ProductRowFigures view={view} id={product.id} onAdvice={onRecommendations} />
    </Touchable>
  );
});

const styles = StyleSheet.create({
  card: {
    marginHorizontal: spaces.l,
    borderWidth: 1,
    borderColor: colors.line,
    borderRadius: radii.card,
    overflow: 'hidden',
    backgroundColor: colors.white,
  },
  top: { flex: 1, flexDirection: 'row' },
  info: { flex: 1, paddingLeft: spaces.m, paddingTop: rem(0.35) },
  name: { lineHeight: rem(1.12), paddingRight: spaces.m },
  prices: { flexDirection: 'row', alignItems: 'baseline', gap: spaces.s, paddingRight: spaces.m },
  // A price that is cut off would be another one.
  price: { flexShrink: 0, maxWidth: '100%', lineHeight: rem(1.35) },
  oldPrice: { flexShrink: 1, lineHeight: rem(1.35), textDecorationLine: 'line-through' },
});
