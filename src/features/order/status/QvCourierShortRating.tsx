import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/i18n';
import type { OrderRecord } from '@/store/ordersNew/orderTypes';
import { courierRating } from '@/store/ordersNew/reviewChanges';
import { StarRating } from '@/ui/fields/StarRating';
import { colors, rem, spaces } from '@/ui/theme/theme';

import { useOrderChange } from '../useOrderChange';
import { StatusText } from './StatusBlock';

interface Props {
  order: Pick<OrderRecord, 'uid' | 'qvCourierInfo'>;
}

/** Rates the marketplace's courier with one tap. */
export function QvCourierShortRating({ order: { uid, qvCourierInfo } }: Props) {
  const { send } = useOrderChange(courierRating, uid);
  const [rating, setRating] = useState(qvCourierInfo?.rating ?? 0);
  const rate = async (star: number) => {
    setRating(star);
    // What didn't arrive can be given again.
    const ending = await send({ orderUID: uid, rating: star });
    if (ending?.status !== 'done') setRating(0);
  };
  if (rating) return null;
  return (
    <View style={styles.block}>
      <StatusText kind="h2">{t('reviews.qv_courier')}</StatusText>
      <StarRating
        rating={rating}
        selectedStar={(star) => void rate(star)}
        starSize={rem(2.5)}
        emptyStar="star"
        emptyStarColor="rgba(255, 255, 255, 0.5)"
        fullStarColor={colors.white}
        label={t('reviews.qv_courier')}
        testID="courier_stars"
      />
    </View>
  );
}

const styles = StyleSheet.create({ block: { alignItems: 'flex-start', gap: spaces.s } });
