import { combineReducers } from '@/core/store/combineReducers';
import { PROGRESS_CLEAN_RATING_DATA } from '@/core/store/actionTypes';
import { createFetchingReducer, createReducer, on } from '@/core/store/reducerToolkit';
import { furtherReviews, ratingOverview, reviewsOfMark } from '@/store/progress/progressRequests';
import type { Mark, RatingDetails, RatingReview } from '@/store/progress/types';

const NO_RATING: RatingDetails = {
  rating: 0,
  reviewList: { 0: [], 1: [], 2: [], 3: [], 4: [], 5: [] },
  reviewRatings: {},
};

/** One review an order, the newest in the place of the first. */
const unique = (reviews: RatingReview[]): RatingReview[] => [
  ...new Map(reviews.map((review) => [review.orderId, review])).values(),
];

const withReviews = (state: RatingDetails, mark: Mark | 0, reviews: RatingReview[]): RatingDetails => ({
  ...state,
  reviewList: { ...state.reviewList, [mark]: unique(reviews) },
});

export const rating = combineReducers({
  fetchStatus: createFetchingReducer(ratingOverview),
  additionalItemsFetchStatus: createFetchingReducer([furtherReviews, reviewsOfMark]),
  details: createReducer<RatingDetails>(
    NO_RATING,
    on(ratingOverview, (state, answer) => ({
      ...withReviews(state, 0, answer.review_list),
      rating: answer.rating ?? NO_RATING.rating,
      ratingForCity: answer.rating_for_city,
      reviewRatings: answer.review_ratings ?? {},
    })),
    on(furtherReviews, (state, { review_list: page }) =>
      withReviews(state, 0, [...state.reviewList[0], ...page]),
    ),
    on(reviewsOfMark, (state, { items: page }, { rating: mark, shouldRefresh }) =>
      withReviews(state, mark, shouldRefresh ? page : [...state.reviewList[mark], ...page]),
    ),
    { [PROGRESS_CLEAN_RATING_DATA]: () => NO_RATING },
  ),
});
