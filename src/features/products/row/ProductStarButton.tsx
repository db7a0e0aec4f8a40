import FontAwesome from '@expo/vector-icons/FontAwesome';
import { StyleSheet } from 'react-native';

import { t } from '@/core/texts/i18n';
import { dialogs } from '@/platform/dialogs';
import type { ShownProduct } from '@/store/products/types';
import { useStar } from '@/store/products/useStar';
import { Touchable } from '@/ui/buttons/Touchable';
import { Text } from '@/ui/texts/Text';
import { colors, radii, rem, spaces, textScale } from '@/ui/theme/theme';

/** Brings the product to the front of the shop. */
export function ProductStarButton({ product }: { product: ShownProduct }) {
  const { isStarred, isChanging, toggle } = useStar(product);
  const press = () => {
    if (isChanging) return;
    if (isStarred) {
      void toggle();
      return;
    }
    dialogs.alert(t('product_in_list.star_title'), t('product_in_list.star_desc'), [
      { text: t('common.cancel'), style: 'cancel' },
      { text: t('product_in_list.star_confirm'), onPress: () => void toggle() },
    ]);
  };

  return (
    <Touchable
      aria-pressed={isStarred}
      feedback="fade"
      height={HEIGHT}
      onPress={press}
      style={[styles.button, isStarred && styles.starred]}
      testID={`btn_product_star_${product.id}`}
    >
      <FontAwesome
        name={isStarred ? 'star' : 'star-o'}
        size={rem(1.2)}
        color={isStarred ? GOLD : colors.markLine}
      />
      <Text kind="d3" color={colors.quietText} numberOfLines={2} style={styles.text}>
        {t(isStarred ? 'product_in_list.isStarred' : 'product_in_list.starred')}
      </Text>
    </Touchable>
  );
}

const HEIGHT = rem(1.95) * textScale;
const GOLD = '#FEBB02';

const styles = StyleSheet.create({
  button: {
    minWidth: rem(4.6),
    maxWidth: rem(6.5),
    height: HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spaces.xs,
    paddingHorizontal: rem(0.35),
    borderWidth: 1,
    borderColor: colors.line,
    borderRadius: radii.field,
  },
  starred: { borderColor: GOLD },
  text: { flexShrink: 1, fontSize: rem(0.65), lineHeight: rem(0.82) },
});
