import { StyleSheet, View } from 'react-native';

import { ColorSwatch, type Color } from '@/features/productForm/ColorSwatch';
import { findChoice } from '@/store/products/findChoice';
import type { ProductFieldGroup, ProductFields, ShownProduct } from '@/store/products/types';
import { Price } from '@/ui/texts/Price';
import { Text } from '@/ui/texts/Text';
import { colors, radii, rem, spaces } from '@/ui/theme/theme';

import { describeGroup } from './describeGroup';
import { PreviewBlock } from './PreviewBlock';
import { describePrice } from './productRules';

interface Props {
  group: ProductFieldGroup;
  fields: ProductFields;
  product: ShownProduct;
}

/** A block of the product's form as customers know it; an empty one isn't there. */
export function PreviewGroup({ group, fields, product }: Props) {
  if (group.name === 'NamePrice') return <NamePrice product={product} />;
  if (group.name === 'Color') {
    const color = findChoice((fields.color?.values ?? []) as Color[], product.color);
    return (
      color && (
        <PreviewBlock title={group.preview_title}>
          <View style={styles.color}>
            <ColorSwatch color={color} size={rem(1.5)} />
            <Text>{color.name}</Text>
          </View>
        </PreviewBlock>
      )
    );
  }
  const desc = describeGroup({ group, fields, product: product as ShownProduct & Record<string, unknown> });
  return desc.length > 0 && <PreviewBlock title={group.preview_title} desc={desc} />;
}

export function NamePrice({ product }: { product: ShownProduct }) {
  const { price, oldPrice, discount } = describePrice(product);
  return (
    <View style={styles.name}>
      <Text kind="h3" role="heading">
        {product.name}
      </Text>
      <View style={styles.prices}>
        {!!oldPrice && (
          <Text color={colors.quietText} style={styles.oldPrice}>
            {oldPrice}
          </Text>
        )}
        <Price bold value={price} currency={product.currency} />
        {!!discount && (
          <View style={styles.badge}>
            <Text kind="d2" bold color={colors.white}>
              {discount}
            </Text>
          </View>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  color: { flexDirection: 'row', alignItems: 'center', gap: spaces.s },
  name: { gap: spaces.xs, paddingVertical: spaces.s },
  prices: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: spaces.s },
  oldPrice: { textDecorationLine: 'line-through' },
  badge: { paddingHorizontal: spaces.s, borderRadius: radii.field, backgroundColor: colors.error },
});
