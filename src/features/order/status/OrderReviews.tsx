import { useContext, useState } from 'react';

import { t } from '@/core/texts/i18n';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { tellEnding } from '@/store/changes/changeActions';
import { useSending } from '@/store/changes/useSending';
import { useAppSelector } from '@/store/hooks';
import { isCourierUnrated } from '@/store/ordersNew/courierRating';
import type { OrderRecord, OrderUID } from '@/store/ordersNew/orderTypes';
import { answerToReview } from '@/store/ordersNew/reviewChanges';
import { getReviewsByOrderUID } from '@/store/ordersNew/reviewSelectors';
import { StarsRow } from '@/ui/fields/StarsRow';

import { OpenOrder } from '../OpenOrder';
import { QvCourierShortRating } from './QvCourierShortRating';
import { ReviewItem } from './ReviewItem';
import { statusButtons } from './statusButtons';
import { StatusText } from './StatusBlock';

interface Props {
  orderUID: OrderUID;
  order: OrderRecord;
}

/** What the customer and the recipient say, once the shop has rated the customer. */
export function OrderReviews({ orderUID, order }: Props) {
  const reviews = useAppSelector((state) => getReviewsByOrderUID(state, orderUID)) ?? [];
  const [currentAnswerReviewID, setCurrentReview] = useState(0);
  const { isBusy, send } = useSending(answerToReview, {
    about: currentAnswerReviewID,
    isOpen: useContext(OpenOrder),
    onEnd: tellEnding,
  });
  /** By review: whoever looks at another one goes on where they stopped. */
  const [answers, setAnswers] = useState<Record<number, string>>({});

  const hasUnratedCourier = isCourierUnrated(order);

  return (
    <>
      {!order.hasUserReview && <ClientReviewInvite orderUID={orderUID} userID={order.clientID} />}
      {order.hasUserReview &&
        reviews.map((review) => {
          const answer = answers[review.id] ?? '';
          return (
            <ReviewItem
              key={review.id}
              review={review}
              form={
                review.id === currentAnswerReviewID
                  ? {
                      value: answer,
                      onChange: (text) => setAnswers({ ...answers, [review.id]: text }),
                      isSending: isBusy,
                      onSend() {
                        if (answer) void send({ orderUID, reviewID: review.id, answer });
                      },
                    }
                  : undefined
              }
              onReply={() => setCurrentReview(review.id)}
            />
          );
        })}
      {order.hasUserReview && !reviews.length && (
        <>
          <StatusText bold>{t('reviews.client_review')}</StatusText>
          <StarsRow rating={order.userReviewRating} text="" />
        </>
      )}
      {hasUnratedCourier && <QvCourierShortRating order={order} />}
      {order.hasUserReview && !reviews.length && !hasUnratedCourier && (
        <StatusText>
          {t(order.isUsingQvDelivery ? 'reviews.review_sended' : 'reviews.review_sended_qv')}
        </StatusText>
      )}
    </>
  );
}

interface InviteProps {
  orderUID: OrderUID;
  userID: number;
}

/** Reviews are shown to those who have written one. */
function ClientReviewInvite({ orderUID, userID }: InviteProps) {
  const { navigate } = useAppNavigation();
  return (
    <>
      <StatusText>{t('reviews.appreciate_customer')}</StatusText>
      <statusButtons.Submit
        centered
        width="100%"
        title={t('reviews.leave_comment')}
        onPress={() => navigate('ClientReview', { orderUID, userID })}
        testID="btn_client_review_start"
      />
    </>
  );
}
