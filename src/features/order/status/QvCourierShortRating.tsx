import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { didSucceed } from '@/core/request/envelope';
import { t } from '@/core/texts/i18n';
import type { OrderRecord } from '@/store/ordersNew/orderTypes';
import { saveQvCourierShortRating } from '@/store/ordersNew/qvDeliveryActions';
import { StarRating } from '@/ui/fields/StarRating';
import { colors, rem, spaces } from '@/ui/theme/theme';

import { useOrderRequest } from '../useOrderRequest';
import { StatusText } from './StatusBlock';

interface Props {
  order: Pick<OrderRecord, 'id' | 'qvCourierInfo'>;
}

/** Rates the marketplace's courier with one tap. */
export function QvCourierShortRating({ order: { id, qvCourierInfo } }: Props) {
  const send = useOrderRequest();
  const [rating, setRating] = useState(qvCourierInfo?.rating ?? 0);
  const rate = async (star: number) => {
    setRating(star);
    // What didn't arrive can be given again.
    if (!didSucceed(await send(saveQvCourierShortRating(id, star)))) setRating(0);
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

const styles = StyleSheet.create({ block: { alignItems: 'center', gap: spaces.s } });
