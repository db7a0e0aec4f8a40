import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/i18n';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import type { RatingReview } from '@/store/progress/types';
import { Button } from '@/ui/buttons/Button';
import { TextLink } from '@/ui/buttons/TextLink';
import { StarsRow } from '@/ui/fields/StarsRow';
import { Avatar } from '@/ui/pictures/Avatar';
import { Text } from '@/ui/texts/Text';
import { getGradient } from '@/ui/theme/avatarGradients';
import { colors, fontSizes, spaces } from '@/ui/theme/theme';

const PARTS = [
  ['storeServiceRating', 'progress.rating.shop_service'],
  ['freshnessFlowersRating', 'progress.rating.price_quality'],
  ['courierRating', 'progress.rating.courier_rating'],
  ['complianceRating', 'progress.rating.compliance'],
] as const;

interface Props {
  review: RatingReview;
  /** In its list: neighbours have different colours. */
  place: number;
}

/** One review: who wrote it, the marks, the words, and the way to the order. */
export function RatingReviewCard({ review, place }: Props) {
  const { navigate } = useAppNavigation();
  const { hidden, text, orderId: id, orderType: type } = review;
  const role = t(review.type ? 'progress.rating.recipient' : 'progress.rating.sender');
  const name = (!hidden && review.name) || role;
  const openOrder = () => navigate('Order', { orderUID: { id, type } });
  return (
    <View style={styles.card} testID={`review_${id}`}>
      <View style={styles.row}>
        <Avatar name={name} gradient={getGradient(place)} />
        <View style={styles.column}>
          <View style={styles.head}>
            <Text bold style={styles.name}>
              {name}
            </Text>
            <TextLink onPress={openOrder} testID={`review_order_${id}`}>{`№${id}`}</TextLink>
          </View>
          {hidden ? (
            <>
              <Text color={colors.quietText}>{t('progress.rating.feedback_hidden')}</Text>
              <Button
                kind="outlined"
                size="S"
                title={t('progress.rating.make_feedback')}
                onPress={openOrder}
                layout={styles.answer}
                testID={`review_answer_${id}`}
              />
            </>
          ) : (
            PARTS.map(
              ([part, label]) =>
                !!review[part] && (
                  <StarsRow key={part} green rating={review[part]} text={t(label)} textLayout={styles.part} />
                ),
            )
          )}
        </View>
      </View>
      {!hidden && !!text && <Text>{text}</Text>}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: spaces.m, padding: spaces.l, borderBottomWidth: 1, borderColor: colors.line },
  row: { flexDirection: 'row', gap: spaces.m },
  column: { flex: 1, gap: spaces.xs },
  // The link is higher than its line.
  head: { zIndex: 1, flexDirection: 'row', gap: spaces.s },
  name: { flex: 1 },
  part: { color: colors.quietText, fontSize: fontSizes.d3, lineHeight: Math.round(fontSizes.d3 * 1.4) },
  answer: { marginTop: spaces.s },
});
