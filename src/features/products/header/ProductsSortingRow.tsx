import FontAwesome from '@expo/vector-icons/FontAwesome';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/i18n';
import type { ProductSorting } from '@/store/products/types';
import { Touchable } from '@/ui/buttons/Touchable';
import { Text } from '@/ui/texts/Text';
import { colors, rem, sizes, spaces } from '@/ui/theme/theme';

interface Props {
  currentSorting: ProductSorting;
  onPress: () => void;
}

/** The arrow goes with the last word. */
const NO_BREAK = '\u00a0';

/** Only the first letter: German nouns keep their capitals. */
const withinSentence = (text: string) => text.charAt(0).toLowerCase() + text.slice(1);

/** The order of the list, and the way to change it. */
export const ProductsSortingRow = ({ currentSorting: { type, biggestFirst }, onPress }: Props) => (
  <View style={styles.row}>
    <Touchable feedback="fade" onPress={onPress} style={[styles.button, styles.sorting]}>
      <Text kind="d2" color={colors.quietText} style={styles.text}>
        {t('product_in_list.sorting')}{' '}
        <Text kind="inherit" color={colors.black}>
          {withinSentence(
            t(type === 'id' ? 'product_in_list.date_sorting' : 'product_in_list.rating_sorting'),
          )}
          {NO_BREAK}
          <FontAwesome
            name={biggestFirst ? 'long-arrow-down' : 'long-arrow-up'}
            size={rem(0.85)}
            color={colors.black}
          />
        </Text>
      </Text>
    </Touchable>
    <Touchable feedback="fade" onPress={onPress} style={styles.button} testID="btn_products_filters">
      <FontAwesome name="sliders" size={rem(0.95)} color={colors.greenText} />
      <Text kind="d2" bold color={colors.greenText}>
        {t('product_in_list.filters')}
      </Text>
    </Touchable>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: spaces.m },
  button: { minHeight: sizes.touch, flexDirection: 'row', alignItems: 'center', gap: spaces.xs },
  sorting: { flexShrink: 1 },
  text: { flexShrink: 1 },
});
