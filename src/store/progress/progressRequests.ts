import {
  PROGRESS_CLEAN_RATING_DATA,
  PROGRESS_FETCH_MAIN,
  PROGRESS_FETCH_RATING,
  PROGRESS_FETCH_RATING_ADDITIONAL,
  PROGRESS_FETCH_RATING_FEEDBACK,
  PROGRESS_FETCH_STATS,
  PROGRESS_FETCH_SUPERSTORE,
  PROGRESS_PREV_DAY_STATS_FETCH,
  PROGRESS_RESET_STATS,
  PROGRESS_RULES_STANDARDS_FETCH,
  PROGRESS_SALES_BONUS_UPDATE,
  PROGRESS_SALES_COMMISSION_UPDATE,
  PROGRESS_SALES_FETCH,
  PROGRESS_SALES_OVANTI_UPDATE,
  PROGRESS_SALES_SUPERSTORE_UPDATE,
} from '@/core/store/actionTypes';
import { yes } from '@/core/answers/readers';
import { defineRequest, hasContent, telling } from '@/core/request/defineRequest';
import {
  markReviews,
  periodStats,
  prevDayStats,
  progressMain,
  ratingResult,
  rulesAndStandardsLists,
  salesDetails,
  superstoreDetails,
  type Mark,
  type StatsPeriod,
} from '@/store/progress/types';

/** An answer may leave out any part of a page, but not all of them. */
const page = { isWhole: hasContent };

export const overview = defineRequest(PROGRESS_FETCH_MAIN, progressMain, page);
export const rulesAndStandards = defineRequest(PROGRESS_RULES_STANDARDS_FETCH, rulesAndStandardsLists, page);
export const previousDay = defineRequest(PROGRESS_PREV_DAY_STATS_FETCH, prevDayStats, page);

export const superstore = defineRequest(PROGRESS_FETCH_SUPERSTORE, superstoreDetails, {
  about: 'superstore',
  ...page,
});
export const superstoreUpdate = defineRequest(PROGRESS_SALES_SUPERSTORE_UPDATE, yes(superstoreDetails));

export const salesSettings = defineRequest(PROGRESS_SALES_FETCH, salesDetails, {
  about: 'sales settings',
  isWhole: (settings) => Object.keys(settings).length > 0,
});
export const commission = defineRequest(PROGRESS_SALES_COMMISSION_UPDATE, yes(salesDetails));
export const bonuses = defineRequest(PROGRESS_SALES_BONUS_UPDATE, yes(salesDetails));
export const ovanti = defineRequest(PROGRESS_SALES_OVANTI_UPDATE, yes(salesDetails));

const ratingPage = { ...page, until: [PROGRESS_CLEAN_RATING_DATA] };

/** The rating with the newest reviews of all marks. */
export const ratingOverview = defineRequest(PROGRESS_FETCH_RATING, ratingResult, {
  about: 'rating',
  ...ratingPage,
});
export const furtherReviews = defineRequest(PROGRESS_FETCH_RATING_ADDITIONAL, ratingResult, {
  about: 'further reviews',
  ...ratingPage,
});
export const reviewsOfMark = defineRequest(PROGRESS_FETCH_RATING_FEEDBACK, markReviews, {
  meta: telling<{ rating: Mark; shouldRefresh: boolean }>(),
  about: ({ rating }) => `reviews of mark ${rating}`,
  ...ratingPage,
});

export const salesStats = defineRequest(PROGRESS_FETCH_STATS, periodStats, {
  meta: telling<{ mode: StatsPeriod; isRenewal?: boolean }>(),
  about: 'sales statistics',
  ...page,
  until: [PROGRESS_RESET_STATS],
});
