import FontAwesome from '@expo/vector-icons/FontAwesome';
import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/i18n';
import { VIDEO_MODERATION_STATUS } from '@/store/products/productConstants';
import type { ShownProduct } from '@/store/products/types';
import { Touchable } from '@/ui/buttons/Touchable';
import { Photo } from '@/ui/photos/Photo';
import { Text } from '@/ui/texts/Text';
import { colors, radii, rem, spaces } from '@/ui/theme/theme';

import { describeStock, isSoldOut } from './describeProduct';

interface Props {
  product: ShownProduct;
  onStock: (product: ShownProduct) => void;
}

export function ProductRowPhoto({ product, onStock }: Props) {
  const photo = product.images?.[0]?.path;
  return (
    <View style={styles.frame}>
      {photo ? (
        <>
          <Photo sign="mark" uri={photo} style={styles.photo} />
          <Badges product={product} />
        </>
      ) : (
        <View style={styles.empty}>
          <FontAwesome name="frown-o" size={rem(1.6)} color={colors.markLine} />
          <Text kind="d3" centered color={colors.quietText}>
            {t('product_in_list.empty_photo')}
          </Text>
        </View>
      )}
      <StockLabel product={product} onStock={onStock} />
    </View>
  );
}

/** How many there are. A press changes it. */
function StockLabel({ product, onStock }: Props) {
  const stock = describeStock(product);
  if (!stock) return null;
  const text = `${stock.count} ${t('products.count')}`;
  return (
    <Touchable
      aria-label={`${t('product.availability')}: ${text}`}
      feedback="fade"
      height={LABEL_HEIGHT}
      onPress={() => onStock(product)}
      style={styles.stock}
      testID={`btn_product_stock_${product.id}`}
    >
      {isSoldOut(product) ? (
        <FontAwesome name="plus" size={rem(0.9)} color={colors.error} />
      ) : (
        <Text kind="d3" bold color={stock.color} numberOfLines={1}>
          {text}
        </Text>
      )}
    </Touchable>
  );
}

const VIDEO_SIGNS: Record<number, 'videocam-off' | 'hourglass-empty'> = {
  [VIDEO_MODERATION_STATUS.REJECT]: 'videocam-off',
  [VIDEO_MODERATION_STATUS.IN_PROGRESS]: 'hourglass-empty',
};

function Badges({ product: { video, is_vorly_synchronized: isSynchronized } }: { product: ShownProduct }) {
  const moderation = video ? video.moderation_status : undefined;
  const hasSign = Boolean(video) && moderation !== VIDEO_MODERATION_STATUS.SUCCESS;
  if (!isSynchronized && !hasSign) return null;
  return (
    <View aria-hidden style={styles.badges}>
      {isSynchronized && (
        <View style={styles.badge}>
          <MaterialIcons name="sync" size={BADGE * 0.75} color={colors.white} />
        </View>
      )}
      {hasSign && (
        <View style={styles.badge}>
          {moderation !== undefined && VIDEO_SIGNS[moderation] && (
            <MaterialIcons name={VIDEO_SIGNS[moderation]} size={BADGE * 0.7} color={colors.white} />
          )}
        </View>
      )}
    </View>
  );
}

const LABEL_HEIGHT = rem(1.6);
const BADGE = rem(1.3);

const styles = StyleSheet.create({
  frame: { width: rem(6.3333) },
  photo: { flex: 1 },
  empty: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spaces.xs,
    padding: spaces.s,
    // The stock lies over the top.
    paddingTop: rem(1.4),
    backgroundColor: colors.ground,
  },
  stock: {
    position: 'absolute',
    top: spaces.s,
    left: 0,
    minWidth: rem(1.8),
    maxWidth: '100%',
    height: LABEL_HEIGHT,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: spaces.s,
    borderTopRightRadius: radii.field,
    borderBottomRightRadius: radii.field,
    backgroundColor: colors.white,
    boxShadow: '0 1px 3px rgba(20, 60, 60, 0.25)',
  },
  badges: { position: 'absolute', top: spaces.s, right: spaces.xs, gap: spaces.xs },
  badge: {
    width: BADGE,
    height: BADGE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: BADGE / 2,
    backgroundColor: 'rgba(20, 30, 30, 0.6)',
  },
});
