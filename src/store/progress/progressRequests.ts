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
import { defineRequest } from '@/core/request/defineRequest';
import type {
  Mark,
  PeriodStats,
  PrevDayStats,
  ProgressMain,
  RatingResult,
  RatingReview,
  RulesAndStandards,
  SalesDetails,
  StatsPeriod,
  SuperstoreDetails,
} from '@/store/progress/types';

/** An answer may leave out any part of a page, but not all of them. */
const isPage = (result: unknown) => typeof result === 'object';

export const overview = defineRequest<ProgressMain>(PROGRESS_FETCH_MAIN, { isWhole: isPage });
export const rulesAndStandards = defineRequest<RulesAndStandards>(PROGRESS_RULES_STANDARDS_FETCH, {
  isWhole: isPage,
});
export const previousDay = defineRequest<PrevDayStats>(PROGRESS_PREV_DAY_STATS_FETCH, { isWhole: isPage });

export const superstore = defineRequest<Partial<SuperstoreDetails>>(PROGRESS_FETCH_SUPERSTORE, {
  about: 'superstore',
  isWhole: isPage,
});
export const superstoreUpdate = defineRequest<Partial<SuperstoreDetails>>(PROGRESS_SALES_SUPERSTORE_UPDATE);

/** Percentages that are no numbers could not be agreed to. */
const arePercentages = ({ commission, bonuses }: Partial<SalesDetails>) =>
  [commission, bonuses].every((group) => !group || Number.isFinite(Number(group.currentValue)));

export const salesSettings = defineRequest<Partial<SalesDetails>>(PROGRESS_SALES_FETCH, {
  about: 'sales settings',
  isWhole: arePercentages,
});
export const commission = defineRequest<Partial<SalesDetails>>(PROGRESS_SALES_COMMISSION_UPDATE);
export const bonuses = defineRequest<Partial<SalesDetails>>(PROGRESS_SALES_BONUS_UPDATE);
export const ovanti = defineRequest<Partial<SalesDetails>>(PROGRESS_SALES_OVANTI_UPDATE);

const whileRatingIsOpen = { until: [PROGRESS_CLEAN_RATING_DATA] };

/** The rating with the newest reviews of all marks. */
export const ratingOverview = defineRequest<Partial<RatingResult>>(PROGRESS_FETCH_RATING, {
  about: 'rating',
  isWhole: isPage,
  ...whileRatingIsOpen,
});
export const furtherReviews = defineRequest<Partial<RatingResult>>(PROGRESS_FETCH_RATING_ADDITIONAL, {
  about: 'further reviews',
  isWhole: isPage,
  ...whileRatingIsOpen,
});
export const reviewsOfMark = defineRequest<
  { items?: RatingReview[] },
  { rating: Mark; shouldRefresh: boolean }
>(PROGRESS_FETCH_RATING_FEEDBACK, {
  about: ({ rating }) => `reviews of mark ${rating}`,
  isWhole: isPage,
  ...whileRatingIsOpen,
});

export const salesStats = defineRequest<PeriodStats, { mode: StatsPeriod }>(PROGRESS_FETCH_STATS, {
  about: 'sales statistics',
  isWhole: isPage,
  until: [PROGRESS_RESET_STATS],
});
