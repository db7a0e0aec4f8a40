import FontAwesome from '@expo/vector-icons/FontAwesome';
import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

import type { ShownProduct } from '@/store/products/types';
import { Text } from '@/ui/texts/Text';
import { colors, rem, spaces, textScale } from '@/ui/theme/theme';

import { canBeStarred, describeConfirmation, describeStatus } from './describeProduct';
import { ProductStarButton } from './ProductStarButton';

interface Props {
  product: ShownProduct;
  isShopClosed: boolean;
}

/** How the product is doing, and its star. */
export function ProductStatusLine({ product, isShopClosed }: Props) {
  const status = describeStatus(product, isShopClosed);
  const confirmation = status ? undefined : describeConfirmation(product);
  return (
    <View style={styles.line}>
      <View style={styles.texts}>
        {status && (
          <Text kind="d3" bold={status.isBold} color={status.color} numberOfLines={3} style={styles.text}>
            {status.text}
            {!!status.more && (
              <Text kind="inherit" bold={product.isTemporary} color={colors.error} style={styles.more}>
                {`\n${status.more} `}
                {product.isTemporary && <FontAwesome name="long-arrow-right" color={colors.error} />}
              </Text>
            )}
          </Text>
        )}
        <AvailabilityConfirmedNote text={confirmation} />
      </View>
      {canBeStarred(product) && <ProductStarButton product={product} />}
    </View>
  );
}

const NOTE_LINE = rem(0.74);
const NOTE_HEIGHT = 4 * NOTE_LINE * textScale;
const OPENING = 600;

/** A confirmation that comes while one looks at the product opens visibly; an earlier one stands there. */
function AvailabilityConfirmedNote({ text }: { text?: string }) {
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
      <Text kind="d3" bold color={colors.greenText} numberOfLines={4} style={styles.noteText}>
        {text}
      </Text>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  line: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: spaces.xs, paddingBottom: rem(0.1) },
  texts: { flex: 1, alignSelf: 'stretch', justifyContent: 'center' },
  text: { lineHeight: rem(0.98) },
  more: { fontWeight: 'normal' },
  noteText: { fontSize: rem(0.64), lineHeight: NOTE_LINE },
  note: { overflow: 'hidden', justifyContent: 'center' },
});
