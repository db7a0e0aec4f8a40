import { combineReducers } from '@/core/store/combineReducers';
import { PROGRESS_CLEAN_RATING_DATA } from '@/core/store/actionTypes';
import { createFetchingReducer, createReducer, on } from '@/core/store/reducerToolkit';
import { furtherReviews, ratingOverview, reviewsOfMark } from '@/store/progress/progressRequests';
import type { Mark, RatingDetails, RatingReview } from '@/store/progress/types';

const NO_RATING: RatingDetails = {
  rating: 0,
  reviewList: { 0: [], 1: [], 2: [], 3: [], 4: [], 5: [] },
  received: { 0: 0, 1: 0, 2: 0, 3: 0, 4: 0, 5: 0 },
  reviewRatings: {},
};

/** One review an order, the newest in the place of the first. */
const unique = (reviews: RatingReview[]): RatingReview[] => [
  ...new Map(reviews.map((review) => [review.orderId, review])).values(),
];

/** A further page goes to the end of a list, any other one is the list. */
const withReviews = (
  state: RatingDetails,
  mark: Mark | 0,
  page: RatingReview[],
  isFurther: boolean,
): RatingDetails => ({
  ...state,
  reviewList: {
    ...state.reviewList,
    [mark]: unique(isFurther ? [...state.reviewList[mark], ...page] : page),
  },
  received: { ...state.received, [mark]: page.length + (isFurther ? state.received[mark] : 0) },
});

/** What is held behind the last of these reviews: more may have come while they were being read. */
function listBehind(held: RatingReview[], page: RatingReview[]): RatingReview[] {
  const ids = new Set(page.map(({ orderId }) => orderId));
  return held.slice(held.findLastIndex(({ orderId }) => ids.has(orderId)) + 1);
}

export const rating = combineReducers({
  fetchStatus: createFetchingReducer(ratingOverview),
  additionalItemsFetchStatus: createFetchingReducer([furtherReviews, reviewsOfMark]),
  details: createReducer<RatingDetails>(
    NO_RATING,
    on(ratingOverview, (state, { review_list: page, ...answer }) => {
      const reviewRatings = answer.review_ratings ?? {};
      const hasMore = page.length < Math.min(reviewRatings.count ?? 0, state.received[0]);
      return {
        ...withReviews(state, 0, hasMore ? [...page, ...listBehind(state.reviewList[0], page)] : page, false),
        rating: answer.rating ?? NO_RATING.rating,
        ratingForCity: answer.rating_for_city,
        reviewRatings,
      };
    }),
    on(furtherReviews, (state, { review_list: page }) => withReviews(state, 0, page, true)),
    on(reviewsOfMark, (state, { items: page }, { rating: mark, shouldRefresh }) =>
      withReviews(state, mark, page, !shouldRefresh),
    ),
    { [PROGRESS_CLEAN_RATING_DATA]: () => NO_RATING },
  ),
});
