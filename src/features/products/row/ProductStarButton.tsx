import FontAwesome from '@expo/vector-icons/FontAwesome';
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { t } from '@/core/texts/i18n';
import { dialogs } from '@/platform/dialogs';
import { changeProductStarred } from '@/store/products/productActions';
import type { ShownProduct } from '@/store/products/types';
import { useRequest } from '@/store/useRequest';
import { Touchable } from '@/ui/buttons/Touchable';
import { Text } from '@/ui/texts/Text';
import { colors, radii, rem, spaces } from '@/ui/theme/theme';

/** The action says by itself why the server refused a star. */
const OPTIONS = { isExplained: () => true };

/** Brings the product to the front of the shop. The star changes at once, and back if the server says no. */
export function ProductStarButton({ product }: { product: ShownProduct }) {
  const send = useRequest(OPTIONS);
  const [choice, setChoice] = useState<boolean>();
  const isStarred = choice ?? Boolean(product.starred);

  const change = async (next: boolean) => {
    setChoice(next);
    await send(changeProductStarred(product.id!, next ? 1 : 0));
    setChoice(undefined);
  };
  const press = () => {
    if (choice !== undefined) return;
    if (isStarred) {
      void change(false);
      return;
    }
    dialogs.alert(t('product_in_list.star_title'), t('product_in_list.star_desc'), [
      { text: t('common.cancel'), style: 'cancel' },
      { text: t('product_in_list.star_confirm'), onPress: () => void change(true) },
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

const HEIGHT = rem(2.3);
const GOLD = '#FEBB02';

const styles = StyleSheet.create({
  button: {
    minWidth: rem(5),
    maxWidth: rem(6.5),
    height: HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spaces.xs,
    paddingHorizontal: spaces.s,
    borderWidth: 1,
    borderColor: colors.line,
    borderRadius: radii.field,
  },
  starred: { borderColor: GOLD },
  text: { flexShrink: 1, fontSize: rem(0.68), lineHeight: rem(0.85) },
});
