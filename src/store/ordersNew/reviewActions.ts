import { ORDERS_CLIENT_REVIEW_SUBMIT, ORDERS_REVIEWS_ANSWER_SAVE } from '@/core/store/actionTypes';
import { encodeForm } from '@/core/request/encodeForm';
import type { RequestAction } from '@/core/store/types';
import { getApiUrl } from '@/store/ordersNew/orderExtractor';
import type { OrderUID, RawOrder } from '@/store/ordersNew/orderTypes';

/** The shop's answer to a review. */
export const saveAnswer = (orderUID: OrderUID, reviewID: number, answer: string): RequestAction => ({
  type: ORDERS_REVIEWS_ANSWER_SAVE,
  payload: { endpoint: 'review/answer/', data: encodeForm({ review_id: reviewID, answer }) },
  meta: { reviewID, answer, orderUID },
});

/** The shop's review of a customer. */
export const submit = (
  orderUID: OrderUID,
  userID: number,
  rating: number,
  text?: string,
): RequestAction<RawOrder> => ({
  type: ORDERS_CLIENT_REVIEW_SUBMIT,
  payload: {
    endpoint: getApiUrl(orderUID, 'userReview/'),
    data: encodeForm({ user_id: userID, order_id: orderUID.id, rate: rating, text: text || undefined }),
  },
});
