import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { t } from '@/core/texts/i18n';
import type { OrderReview } from '@/store/ordersNew/orderTypes';
import { StarsRow } from '@/ui/fields/StarsRow';
import { rem } from '@/ui/theme/theme';

interface Props {
  sender: OrderReview | null;
  recipient: OrderReview | null;
  layout?: StyleProp<ViewStyle>;
}

const SENDER_MARKS = [
  ['complianceRate', 'reviews.accordance'],
  ['flowRate', 'reviews.flowers'],
  ['communicationRate', 'reviews.communication'],
  ['courierRate', 'reviews.courier'],
] as const;

/** The marks that were given; one that wasn't is not a number, or 0. */
export function OrderReviewRatings({ sender, recipient, layout }: Props) {
  return (
    <View style={[styles.rows, layout]}>
      {SENDER_MARKS.map(([mark, label]) =>
        sender?.[mark] ? <StarsRow key={mark} green rating={sender[mark]} text={t(label)} /> : null,
      )}
      {recipient?.flowRate ? (
        <StarsRow
          green
          rating={recipient.flowRate}
          text={t('reviews.quality')}
          style={sender && styles.apart}
        />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  rows: { gap: rem(0.36) },
  apart: { marginTop: rem(0.4333) },
});
