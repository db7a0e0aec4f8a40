import { encodeForm } from '@/core/request/encodeForm';
import { clientReview, reviewAnswer } from '@/store/ordersNew/orderRequests';
import { getApiUrl } from '@/store/ordersNew/orderExtractor';
import type { OrderUID } from '@/store/ordersNew/orderTypes';

/** The shop's answer to a review. */
export const saveAnswer = (orderUID: OrderUID, reviewID: number, answer: string) =>
  reviewAnswer(
    { endpoint: 'review/answer/', data: encodeForm({ review_id: reviewID, answer }) },
    { reviewID, answer, orderUID },
  );

/** The shop's review of a customer. */
export const submit = (orderUID: OrderUID, userID: number, rating: number, text?: string) =>
  clientReview({
    endpoint: getApiUrl(orderUID, 'userReview/'),
    data: encodeForm({ user_id: userID, order_id: orderUID.id, rate: rating, text: text || undefined }),
  });
