import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { t } from '@/core/texts/i18n';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { useAppSelector } from '@/store/hooks';
import type { OrderUID } from '@/store/ordersNew/orderTypes';
import { getRecipientReviewByOrderUID, getSenderReviewByOrderUID } from '@/store/ordersNew/reviewSelectors';
import { Button } from '@/ui/buttons/Button';
import { Text } from '@/ui/texts/Text';
import { colors, rem, spaces } from '@/ui/theme/theme';

import { OrderReviewRatings } from './OrderReviewRatings';

interface Props {
  orderUID: OrderUID;
  /** The customer. */
  userID?: number;
  /** The shop has rated the customer. Only then the marketplace shows what the customer gave. */
  hasClientReview?: boolean;
  layout?: StyleProp<ViewStyle>;
}

export function ClientReviewBlock({ orderUID, userID, hasClientReview, layout }: Props) {
  const sender = useAppSelector((state) => getSenderReviewByOrderUID(state, orderUID));
  const recipient = useAppSelector((state) => getRecipientReviewByOrderUID(state, orderUID));

  if (!hasClientReview)
    return userID ? <LeaveClientReviewPrompt orderUID={orderUID} userID={userID} /> : null;
  if (sender || recipient) {
    return <OrderReviewRatings sender={sender} recipient={recipient} layout={layout} />;
  }
  return <Note text={t('reviews.waiting_client_review')} />;
}

function LeaveClientReviewPrompt({ orderUID, userID }: { orderUID: OrderUID; userID: number }) {
  const { navigate } = useAppNavigation();
  return (
    <View style={styles.prompt}>
      <Note text={t('order_hint.completed')} />
      <Button
        size="XXXS"
        look={{ text: colors.black, border: colors.black }}
        title={t('reviews.btn_leave_comment')}
        paddingHorizontal={spaces.xs}
        onPress={() => navigate('ClientReview', { orderUID, userID })}
      />
    </View>
  );
}

const Note = ({ text }: { text: string }) => (
  <Text kind="d3" color={colors.quietText} style={styles.note}>
    {text}
  </Text>
);

const styles = StyleSheet.create({
  prompt: { gap: rem(0.6), marginTop: rem(0.4) },
  note: { lineHeight: rem(1) },
});
