import { combineReducers } from 'redux';

import {
  PROGRESS_CLEAN_RATING_DATA,
  PROGRESS_FETCH_RATING,
  PROGRESS_FETCH_RATING_ADDITIONAL,
  PROGRESS_FETCH_RATING_FEEDBACK,
} from '@/core/store/actionTypes';
import { createFetchingReducer, createReducer, fulfilled } from '@/core/store/reducerToolkit';
import { getResult } from '@/core/request/envelope';
import type { Mark, RatingDetails, RatingResult, RatingReview } from '@/store/progress/types';

/** What the request for one mark's reviews was made for. It travels inside the answer. */
export interface FeedbackMeta {
  rating: Mark;
  shouldRefresh: boolean;
}

const NO_RATING: RatingDetails = {
  rating: 0,
  ratingForCity: 0,
  reviewList: { 0: [], 1: [], 2: [], 3: [], 4: [], 5: [] },
  reviewRatings: {
    1: 0,
    2: 0,
    3: 0,
    4: 0,
    5: 0,
    count: 0,
    orders_count_1: 0,
    orders_count_2: 0,
    orders_count_3: 0,
    orders_count_4: 0,
    orders_count_5: 0,
  },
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
  fetchStatus: createFetchingReducer(PROGRESS_FETCH_RATING),
  additionalItemsFetchStatus: createFetchingReducer([
    PROGRESS_FETCH_RATING_ADDITIONAL,
    PROGRESS_FETCH_RATING_FEEDBACK,
  ]),
  details: createReducer<RatingDetails>(NO_RATING, {
    [fulfilled(PROGRESS_FETCH_RATING)]: (state, action) => {
      const result = getResult<RatingResult>(action);
      if (!result) return state;
      return {
        ...withReviews(state, 0, result.review_list ?? []),
        rating: result.rating,
        ratingForCity: result.rating_for_city,
        reviewRatings: { ...state.reviewRatings, ...result.review_ratings },
      };
    },
    [fulfilled(PROGRESS_FETCH_RATING_ADDITIONAL)]: (state, action) => {
      const page = getResult<RatingResult>(action)?.review_list;
      return page ? withReviews(state, 0, [...state.reviewList[0], ...page]) : state;
    },
    [fulfilled(PROGRESS_FETCH_RATING_FEEDBACK)]: (state, action) => {
      const page = getResult<{ items?: RatingReview[] }>(action)?.items;
      const meta = (action.payload as { meta?: FeedbackMeta } | undefined)?.meta;
      if (!page || !meta) return state;
      const earlier = meta.shouldRefresh ? [] : state.reviewList[meta.rating];
      return withReviews(state, meta.rating, [...earlier, ...page]);
    },
    [PROGRESS_CLEAN_RATING_DATA]: () => NO_RATING,
  }),
});
