import { insist } from '@/core/request/insist';
import { defineChange, type Ending } from '@/store/changes/defineChange';
import { fetchOne } from '@/store/ordersNew/orderActions';
import { ofOrder, readOrder, type OfOrder } from '@/store/ordersNew/orderChanges';
import type { OrderAnswer } from '@/store/ordersNew/orderRequests';
import * as orderReviewsExtractor from '@/store/ordersNew/orderReviewsExtractor';
import type { OrderReview } from '@/store/ordersNew/orderTypes';
import { saveQvCourierRating, type CourierRating } from '@/store/ordersNew/qvDeliveryActions';
import { saveAnswer, submit } from '@/store/ordersNew/reviewActions';
import { getReviewsByOrderUID } from '@/store/ordersNew/reviewSelectors';
import type { AppThunk } from '@/store/types';
import { forget } from '@/store/unfinished/unfinishedWork';
import { workOf } from '@/store/unfinished/workOf';

/** The order asks for its review until it knows of it, also when the user went back to it before the answer came. */
const endOf =
  (name: string) =>
  ({ status }: Ending, { orderUID }: OfOrder): AppThunk =>
  (dispatch) => {
    if (status !== 'done') return;
    dispatch(forget(workOf({ name }, orderUID.id)));
    dispatch(insist(fetchOne(orderUID))).catch(() => undefined);
  };

interface CustomerRating extends OfOrder {
  userID: number;
  rating: number;
  comment: string;
}

const readCustomerRating = (found: OrderAnswer) => readOrder(found).userReviewRating;

/** What the shop says of its customer. */
export const customerRating = defineChange({
  ...ofOrder,
  name: 'customer rating',
  note: readCustomerRating,
  find: (found, { rating }: CustomerRating, before) =>
    before !== rating && readCustomerRating(found) === rating,
  send: ({ orderUID, userID, rating, comment }) => submit(orderUID, userID, rating, comment),
  after: endOf('customer rating'),
});

const readCourierRating = (found: OrderAnswer) => {
  const { qvDelivery, qvCourierInfo } = readOrder(found);
  return qvCourierInfo?.rating || qvDelivery?.courier?.rating || 0;
};

/** What the shop says of the marketplace's courier: stars alone, or all that mattered. */
export const courierRating = defineChange({
  ...ofOrder,
  name: 'courier rating',
  note: readCourierRating,
  find: (found, { rating }: OfOrder & Omit<CourierRating, 'order_id'>, before) =>
    before !== rating && readCourierRating(found) === rating,
  send: ({ orderUID, ...rating }) => saveQvCourierRating({ order_id: orderUID.id, ...rating }),
  after: endOf('courier rating'),
});

interface Answer extends OfOrder {
  reviewID: number;
  answer: string;
}

const findAnswer = (reviews: OrderReview[] | undefined, { reviewID }: Answer) => {
  const review = reviews?.find(({ id }) => id === reviewID);
  return review && { answer: review.answer };
};

/** What the shop answers to a review. */
export const answerToReview = defineChange({
  name: 'answer to a review',
  about: ({ reviewID }) => reviewID,
  read: ofOrder.read,
  record: ({ data = {} }: OrderAnswer, sent) => findAnswer(orderReviewsExtractor.extract(data), sent),
  held: (state, sent) => findAnswer(getReviewsByOrderUID(state, sent.orderUID), sent),
  wish: ({ answer }: Answer) => ({ answer: answer.trim() }),
  send: ({ orderUID, reviewID, answer }) => saveAnswer(orderUID, reviewID, answer.trim()),
});
