import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/i18n';
import type { ShownProduct } from '@/store/products/types';
import { Touchable } from '@/ui/buttons/Touchable';
import { Text } from '@/ui/texts/Text';
import { colors, radii, rem, spaces } from '@/ui/theme/theme';

import { findMissingFigures } from './describeProduct';

interface Props {
  product: ShownProduct;
  isShopClosed: boolean;
  onRecommendations: (keys: string[]) => void;
}

/** How the product did over the last month. */
export function ProductRowStatistics({ product, isShopClosed, onRecommendations }: Props) {
  const { statistics } = product;
  if (!statistics) return null;
  const missing = findMissingFigures(product, isShopClosed);
  const { recommendations = [] } = statistics;
  return (
    <View style={styles.strip}>
      <View style={styles.tab}>
        <MaterialIcons name="bar-chart" size={rem(0.8)} color={colors.quietText} />
        <Text color={colors.quietText} style={styles.caption}>
          {t('product_in_list.month')}
        </Text>
      </View>
      {missing ? (
        <Text kind="d3" color={colors.quietText} numberOfLines={2} style={styles.missing}>
          {t(missing)}
        </Text>
      ) : (
        <>
          <Figure value={statistics.views_in_catalog} caption={t('product_in_list.catalog_views')} />
          <Figure canWrap value={statistics.views_of_product} caption={t('product_in_list.product_views')} />
          <Figure value={statistics.orders} caption={t('product_in_list.product_purchases')} />
          {recommendations.length > 0 ? (
            <Touchable
              feedback="fade"
              height={BUTTON}
              onPress={() => onRecommendations(recommendations)}
              style={styles.advice}
              testID={`btn_product_advice_${product.id}`}
            >
              <Text bold color={colors.white} numberOfLines={1} style={styles.caption}>
                {t('product_in_list.recommendations')}
              </Text>
            </Touchable>
          ) : (
            <Figure
              value={`${statistics.conversion ?? 0}%`}
              caption={t('product_in_list.product_conversion')}
            />
          )}
        </>
      )}
    </View>
  );
}

interface FigureProps {
  value?: number | string;
  caption: string;
  /** Its caption has no lines of its own, and gives way to the others. */
  canWrap?: boolean;
}

const Figure = ({ value = 0, caption, canWrap }: FigureProps) => (
  <View style={[styles.figure, canWrap && styles.wrapping]}>
    <Text kind="d3" bold style={styles.value}>
      {value}
    </Text>
    <Text color={colors.quietText} numberOfLines={2} style={styles.caption}>
      {caption}
    </Text>
  </View>
);

const BUTTON = rem(1.5);

const styles = StyleSheet.create({
  strip: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spaces.s,
    paddingHorizontal: spaces.s,
    borderTopWidth: 1,
    borderColor: colors.line,
  },
  tab: {
    position: 'absolute',
    left: -1,
    bottom: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 2,
    paddingHorizontal: spaces.xs,
    borderTopRightRadius: radii.button,
    backgroundColor: colors.white,
  },
  missing: { flex: 1, lineHeight: rem(0.95) },
  figure: { flexGrow: 1, alignSelf: 'stretch', paddingTop: spaces.xs },
  wrapping: { flexShrink: 1 },
  value: { lineHeight: rem(0.95) },
  caption: { fontSize: rem(0.65), lineHeight: rem(0.78) },
  advice: {
    height: BUTTON,
    justifyContent: 'center',
    paddingHorizontal: spaces.s,
    borderRadius: radii.button,
    backgroundColor: colors.negative,
  },
});
