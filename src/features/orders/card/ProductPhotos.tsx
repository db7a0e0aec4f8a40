import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { countItems } from '@/core/texts/countItems';
import { t } from '@/core/texts/i18n';
import type { OrderProduct } from '@/store/ordersNew/orderTypes';
import { Photo } from '@/ui/photos/Photo';
import { Text } from '@/ui/texts/Text';
import { colors, radii, rem } from '@/ui/theme/theme';

interface Props {
  mainProducts: OrderProduct[];
  additionalProducts: OrderProduct[];
}

const MOST = 3;

/** What is to be put together, one picture below the other. */
export const ProductPhotos = memo(function ProductPhotos({ mainProducts, additionalProducts }: Props) {
  const pictured = [...mainProducts, ...additionalProducts].filter(({ photo }) => photo);
  const others = pictured.length - MOST;
  return (
    <View style={styles.column}>
      {pictured.slice(0, MOST).map(({ id, photo, cnt }, index) => (
        <View key={`${id}-${index}`} style={[styles.photo, index > 0 && styles.next]}>
          <Photo sign="mark" uri={photo} style={StyleSheet.absoluteFill} />
          {cnt > 1 && (
            <View style={styles.count}>
              <Text bold kind="d3">{`${cnt} ${t('order.count')}`}</Text>
            </View>
          )}
        </View>
      ))}
      {others > 0 && (
        <View style={styles.others}>
          <Text kind="d3" bold centered color={colors.white}>
            {`+ ${countItems(others)}`}
          </Text>
        </View>
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  column: { width: rem(7.2667), backgroundColor: colors.ground },
  photo: { flex: 1 },
  next: { borderTopWidth: 2, borderColor: colors.white },
  count: {
    position: 'absolute',
    top: rem(0.35),
    left: rem(0.35),
    paddingHorizontal: rem(0.35),
    borderRadius: radii.button,
    backgroundColor: colors.white,
  },
  others: {
    position: 'absolute',
    bottom: 0,
    left: 0,
    right: 0,
    paddingVertical: rem(0.15),
    backgroundColor: 'rgba(72, 72, 72, 0.75)',
  },
});
