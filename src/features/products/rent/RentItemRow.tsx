import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import type { RentItem } from '@/store/products/types';
import { Touchable } from '@/ui/buttons/Touchable';
import { Text } from '@/ui/texts/Text';
import { rem, sizes, spaces, textScale } from '@/ui/theme/theme';

import { RentButton } from './RentButton';
import { MEDIA_SIZE, RentItemMedia } from './RentItemMedia';

const LINE_HEIGHT = rem(3.4) * textScale;

export const ROW_HEIGHT = MEDIA_SIZE + LINE_HEIGHT;

/** A finished product card that the marketplace lets to shops. */
export const RentItemRow = memo(function RentItemRow({ item, testID }: { item: RentItem; testID: string }) {
  const { navigate, push } = useAppNavigation();
  const open = () => push('ProductItemRent', { id: item.id });
  return (
    <View style={styles.row} testID={testID}>
      <RentItemMedia
        images={item.images}
        video={item.videoUrl ?? ''}
        isRented={item.rented}
        goToEdit={() => navigate('ProductNew', { productID: Number(item.productId) })}
        goToProductRent={open}
      />
      <View style={styles.line}>
        <Touchable feedback="fade" onPress={open} style={styles.title}>
          <Text bold numberOfLines={2}>
            {item.title}
          </Text>
        </Touchable>
        <RentButton kind="outlined" height={rem(2.25)} item={item} layout={styles.button} />
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  row: { width: MEDIA_SIZE, height: ROW_HEIGHT, alignSelf: 'center' },
  line: { height: LINE_HEIGHT, flexDirection: 'row', alignItems: 'center', gap: spaces.m },
  title: { flex: 1, minHeight: sizes.touch, justifyContent: 'center' },
  button: { minWidth: rem(7.5) },
});
