import FontAwesome from '@expo/vector-icons/FontAwesome';
import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/i18n';
import { useAppDispatch } from '@/store/hooks';
import { showProduct } from '@/store/products/productStep';
import type { ShownProduct } from '@/store/products/types';
import { ToggleSwitch } from '@/ui/fields/ToggleSwitch';
import { Text } from '@/ui/texts/Text';
import { colors, rem, spaces, textScale } from '@/ui/theme/theme';

import { CONTROL_HEIGHT } from './CONTROL_HEIGHT';
import type { RowView } from './describeRow';
import { ProductStarButton } from './ProductStarButton';

interface Props {
  view: RowView;
  product: ShownProduct;
}

/** How the product is doing, beside or over its star and the switch that shows it to customers. */
export function ProductRowState({ view, product }: Props) {
  const dispatch = useAppDispatch();
  const { status, visibility, canBeStarred } = view;
  const text = status && <StatusText {...status} lines={canBeStarred ? 2 : 4} />;
  return (
    <View style={styles.state}>
      {canBeStarred && text}
      <ConfirmationNote text={view.confirmation} />
      <View style={styles.line}>
        <View style={[styles.start, canBeStarred && styles.star]}>
          {canBeStarred ? <ProductStarButton product={product} /> : text}
        </View>
        {visibility && (
          <ToggleSwitch
            isPatient
            checked={visibility.isOn}
            disabled={visibility.isLocked}
            label={`${t('products.show_product')}: ${view.name}`}
            onPress={(isOn) => dispatch(showProduct(product.id!, isOn))}
            testID={`switch_product_${product.id}`}
          />
        )}
      </View>
    </View>
  );
}

const StatusText = ({
  text,
  color,
  isBold,
  more,
  isWay,
  lines,
}: NonNullable<RowView['status']> & { lines: number }) => (
  <Text kind="d3" bold={isBold} color={color} numberOfLines={lines} style={styles.text}>
    {text}
    {!!more && (
      <Text kind="inherit" bold={isWay} color={colors.error} style={!isWay && styles.more}>
        {`\n${more} `}
        {isWay && <FontAwesome name="long-arrow-right" color={colors.error} />}
      </Text>
    )}
  </Text>
);

const NOTE_LINE = rem(0.78);
const NOTE_HEIGHT = 2 * NOTE_LINE * textScale;
const OPENING = 600;

/** A confirmation that comes while one looks at the product opens visibly; an earlier one stands there. */
function ConfirmationNote({ text }: { text?: string }) {
  const [height] = useState(() => new Animated.Value(text ? NOTE_HEIGHT : 0));
  const isThere = Boolean(text);
  useEffect(() => {
    Animated.timing(height, {
      toValue: isThere ? NOTE_HEIGHT : 0,
      duration: isThere ? OPENING : 0,
      useNativeDriver: false,
    }).start();
  }, [height, isThere]);
  if (!text) return null;
  return (
    <Animated.View style={[styles.note, { height }]}>
      <Text kind="d3" bold color={colors.greenText} numberOfLines={2} style={styles.noteText}>
        {text}
      </Text>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  state: { flex: 1, justifyContent: 'flex-end', paddingRight: spaces.m },
  line: { minHeight: CONTROL_HEIGHT, flexDirection: 'row', alignItems: 'center', gap: spaces.m },
  start: { flex: 1 },
  // Beside the switch: whoever presses the middle of the row means the product.
  star: { alignItems: 'flex-end' },
  text: { lineHeight: rem(0.95), marginVertical: rem(0.2) },
  more: { fontWeight: 'normal' },
  note: { overflow: 'hidden' },
  noteText: { fontSize: rem(0.65), lineHeight: NOTE_LINE },
});
