import type { LooseOrderUID } from '@/store/ordersNew/orderTypes';
import { TYPES, type ReviewType } from '@/store/ordersNew/reviewTypes';
import type { RootState } from '@/store/types';

type UID = LooseOrderUID | null | undefined;

export const getReviewsByOrderUID = (state: RootState, orderUID?: UID) =>
  state.ordersNew.reviews.items[Number(orderUID?.id)];
export const hasReviews = (state: RootState, orderUID?: UID) =>
  Boolean(getReviewsByOrderUID(state, orderUID)?.length);

const byAuthor = (type: ReviewType) => (state: RootState, orderUID?: UID) =>
  getReviewsByOrderUID(state, orderUID)?.find((review) => review.type === type) ?? null;

export const getSenderReviewByOrderUID = byAuthor(TYPES.SENDER);
export const getRecipientReviewByOrderUID = byAuthor(TYPES.RECIPIENT);
