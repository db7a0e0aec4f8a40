import FontAwesome from '@expo/vector-icons/FontAwesome';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/i18n';
import { fetchStarred } from '@/store/products/productActions';
import type { ShownProduct } from '@/store/products/types';
import { useStar } from '@/store/products/useStar';
import { useLoading } from '@/store/useLoading';
import { Button } from '@/ui/buttons/Button';
import { Card } from '@/ui/sections/Card';
import { Text } from '@/ui/texts/Text';
import { colors, rem, spaces } from '@/ui/theme/theme';

import { canChangeStar, countStarsLeft } from './productRules';

/** Brings the product to the front of the catalogue, as long as there are stars left. */
export function ProductStarredBlock({ product }: { product: ShownProduct }) {
  const { isStarred, toggle } = useStar(product);
  const { answer } = useLoading(fetchStarred());
  const others = answer?.items?.filter(({ id }) => id !== product.id);
  const left = others && countStarsLeft(others.length + (isStarred ? 1 : 0));
  const isUsedUp = left !== undefined && !canChangeStar(left, isStarred);
  return (
    <Card>
      <View style={styles.head}>
        <View style={styles.texts}>
          <Text bold role="heading">
            {t('products.starred_title')}
          </Text>
          {left !== undefined && (
            <Text kind="d2" color={left === 0 ? colors.error : colors.quietText}>
              {t('products.starred_rest', { count: left })}
            </Text>
          )}
        </View>
        <Button
          kind="outlined"
          size="S"
          title={t(isStarred ? 'common.added' : 'common.add')}
          icon={
            <FontAwesome
              name={isStarred ? 'star' : 'star-o'}
              size={rem(1.1)}
              color={isStarred ? colors.yellow : isUsedUp ? colors.disabled : colors.greenText}
            />
          }
          disabled={isUsedUp}
          onPress={() => void toggle()}
          testID="btn_product_star"
        />
      </View>
      <Text kind="d2">{t('products.starred_desc')}</Text>
    </Card>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', gap: spaces.m },
  texts: { flex: 1 },
});
