import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/i18n';
import type { OrderRecord, OrderUID } from '@/store/ordersNew/orderTypes';
import { Button } from '@/ui/buttons/Button';
import { Text } from '@/ui/texts/Text';
import { colors, hairline, radii, rem, screen, textScale } from '@/ui/theme/theme';

import { MissedRemoval } from '../MissedRemoval';
import { StatusMark } from '../StatusMark';
import { DeliveryLines } from './DeliveryLines';
import type { CardText } from './describeCard';
import { ProductPhotos } from './ProductPhotos';
import { ClientReviewBlock } from './review/ClientReviewBlock';
import { StaffAvatars } from './StaffAvatars';

/**
 * Every card is as high as the others: the list knows where each one lies without drawing it. Enlarged texts are not only
 * higher, they also break into more lines.
 */
export const CARD_HEIGHT = rem(12.6667 + 20 * (textScale - 1));
export const CARD_WIDTH = Math.min(rem(19.3333), screen.width - rem(1)) - 2;

type OrderPart = Pick<
  OrderRecord,
  'uid' | 'clientID' | 'hasUserReview' | 'mainProducts' | 'additionalProducts'
>;

/** An order at a glance. */
export const OrderCard = memo(function OrderCard({
  uid,
  clientID,
  hasUserReview,
  mainProducts,
  additionalProducts,
  ...text
}: CardText & OrderPart) {
  const { isNew, isGone, outcome } = text;
  return (
    <View style={[styles.card, (!isNew || isGone) && styles.bordered]}>
      <ProductPhotos mainProducts={mainProducts} additionalProducts={additionalProducts} />
      <View style={[styles.body, isNew && styles.newBody]}>
        <Head {...text} />
        {!!text.reason && (
          <Text
            kind="d3"
            color={isNew ? colors.white : colors.quietText}
            numberOfLines={4}
            style={styles.small}
          >
            {text.reason}
          </Text>
        )}
        {outcome === 'none' && <DeliveryLines {...text} />}
        {outcome === 'dispute' && <DisputeNote />}
        {outcome === 'review' && (
          <ClientReviewBlock
            orderUID={uid}
            userID={clientID}
            hasClientReview={hasUserReview}
            layout={styles.ratings}
          />
        )}
        {outcome === 'lost' && <RemoveButton uid={uid} color={isNew ? colors.white : colors.error} />}
        <Foot {...text} />
      </View>
    </View>
  );
});

function Head({ isNew, status, ink, icon, color, number, isMarketplace }: CardText) {
  return (
    <View style={styles.head}>
      <View style={styles.headText}>
        <Text kind="d2" bold color={ink} numberOfLines={2} style={styles.status}>
          {status}
        </Text>
        {!!number && (
          <Text
            kind="d3"
            color={isNew ? colors.white : colors.quietText}
            numberOfLines={1}
            style={styles.number}
          >
            {`№ ${number}`}
            {isMarketplace && '-'}
            {isMarketplace && (
              <Text kind="inherit" bold>
                M
              </Text>
            )}
          </Text>
        )}
      </View>
      <StatusMark icon={icon} color={color} />
    </View>
  );
}

function Foot({ isNew, footBefore, footBold, footAfter, ...staff }: CardText) {
  const hasText = Boolean(footBefore || footBold);
  const hasStaff = Boolean(staff.florist || staff.courier || staff.hasMarketplaceCourier);
  if (!hasText && !hasStaff) return null;
  return (
    <View style={styles.foot}>
      <StaffAvatars {...staff} />
      {hasText && (
        <Text
          kind={isNew ? 'd1' : 'd3'}
          color={isNew ? colors.white : colors.quietText}
          numberOfLines={2}
          style={[styles.footText, isNew ? styles.price : styles.small]}
        >
          {footBefore}
          {!!footBold && (
            <Text kind="inherit" bold>
              {footBold}
            </Text>
          )}
          {footAfter}
        </Text>
      )}
    </View>
  );
}

const RemoveButton = ({ uid, color }: { uid: OrderUID; color: string }) => (
  <View style={styles.remove}>
    <MissedRemoval uid={uid}>
      {(ask) => (
        <Button
          size="XXXS"
          look={{ text: color, border: color }}
          title={t('order.delete_order')}
          titleLayout={styles.removeTitle}
          onPress={ask}
        />
      )}
    </MissedRemoval>
  </View>
);

/** What a finished order says when its customer isn't content. */
const DisputeNote = () => (
  <View style={styles.dispute}>
    <Text kind="d2" bold color={colors.error}>
      {t('dispute.row_opened')}
    </Text>
    <Text kind="d3" color={colors.quietText} style={styles.small}>
      {t('order_hint.review_dispute')}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  card: {
    width: CARD_WIDTH,
    height: CARD_HEIGHT,
    alignSelf: 'center',
    flexDirection: 'row',
    borderRadius: radii.card,
    overflow: 'hidden',
    backgroundColor: colors.white,
  },
  bordered: { borderWidth: Math.max(hairline, 1), borderColor: colors.line },
  body: { flex: 1, padding: rem(0.6) },
  newBody: { backgroundColor: colors.newOrder },
  head: { flexDirection: 'row', gap: rem(0.3), marginBottom: rem(0.3) },
  headText: { flex: 1 },
  status: { fontSize: rem(0.82), lineHeight: rem(1.05) },
  number: { lineHeight: rem(1.05) },
  small: { lineHeight: rem(0.98) },
  price: { fontSize: rem(1) - 1, lineHeight: rem(1.3) },
  foot: {
    marginTop: 'auto',
    paddingTop: rem(0.3),
    flexDirection: 'row',
    alignItems: 'center',
    gap: rem(0.4),
  },
  footText: { flex: 1 },
  ratings: { marginTop: rem(1) },
  remove: { marginTop: 'auto', alignItems: 'flex-start' },
  removeTitle: { fontSize: rem(0.7), lineHeight: rem(0.95) },
  dispute: { marginTop: rem(0.4), gap: rem(0.2) },
});
