import {
  PROGRESS_CHANGE_STATS_MODE,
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
import { encodeForm } from '@/core/request/encodeForm';
import type { Outcome, RequestAction } from '@/core/store/types';
import { fetchDirectly } from '@/store/fetchDirectly';
import type { FeedbackMeta } from '@/store/progress/ratingReducer';
import { getProgressStatsData, getProgressStatsFilterMode } from '@/store/progress/selectors';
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
import { getShopAddressCity } from '@/store/shop/selectors';
import type { AppThunk } from '@/store/types';

/** How many steps of a chart a period has, and how long a step is. */
const PERIODS: Record<StatsPeriod, { date_count: number; date_format: 'days' | 'weeks' | 'months' }> = {
  week: { date_count: 7, date_format: 'days' },
  month: { date_count: 30, date_format: 'days' },
  threeMonths: { date_count: 12, date_format: 'weeks' },
  year: { date_count: 12, date_format: 'months' },
};

const FIRST_REVIEWS = 10;

/** A shop without a city has no progress yet. */
export const getMainData =
  (): AppThunk<Promise<Outcome<ProgressMain> | undefined> | void> => (dispatch, getState) => {
    if (!getShopAddressCity(getState())) return;
    return dispatch<ProgressMain>({ type: PROGRESS_FETCH_MAIN, payload: { endpoint: 'progress/' } });
  };

export const getSuperstoreData = (): RequestAction<SuperstoreDetails> => ({
  type: PROGRESS_FETCH_SUPERSTORE,
  payload: { endpoint: 'progress/superstore/' },
});

/** The rating with the newest reviews of all marks. */
export const getRatingData =
  (limit = FIRST_REVIEWS): AppThunk<Promise<unknown>> =>
  (dispatch, getState) =>
    dispatch({
      type: PROGRESS_FETCH_RATING,
      payload: fetchDirectly<RatingResult>(getState(), 'progress/rating/', { offset: 0, limit }),
    });

export const getRatingDataAdditional = (offset = 0): RequestAction<RatingResult> => ({
  type: PROGRESS_FETCH_RATING_ADDITIONAL,
  payload: { endpoint: `progress/rating/?offset=${offset}` },
});

/** Reviews of one mark; without a limit, as many as the server likes. */
export const getRatingFeedback =
  (rating: Mark, offset = 0, limit = 0, shouldRefresh = false): AppThunk<Promise<unknown>> =>
  (dispatch, getState) => {
    const query = { rating, offset, ...(limit !== 0 && { limit }) };
    const meta: FeedbackMeta = { rating, shouldRefresh };
    const request = fetchDirectly<{ items: RatingReview[] }>(getState(), 'progress/ratingFeedback/', query);
    return dispatch({
      type: PROGRESS_FETCH_RATING_FEEDBACK,
      payload: request.then((answer) => answer && { ...answer, meta }),
    });
  };

export const cleanRatingData = () => ({ type: PROGRESS_CLEAN_RATING_DATA });

export const getSalesData = (): RequestAction<SalesDetails> => ({
  type: PROGRESS_SALES_FETCH,
  payload: { endpoint: 'progress/salesSettings/' },
});

const update = <T>(type: string, endpoint: string, fields: Record<string, unknown>): RequestAction<T> => ({
  type,
  payload: { endpoint, data: encodeForm(fields), allowMultiple: true },
});

export const updateCommission = (value: number) =>
  update<Partial<SalesDetails>>(PROGRESS_SALES_COMMISSION_UPDATE, 'distribution/updateCommission/', {
    value,
  });

export const updateBonuses = (value: number) =>
  update<Partial<SalesDetails>>(PROGRESS_SALES_BONUS_UPDATE, 'progress/updateBonuses/', { value });

export const updateOvanti = (isActive: boolean) =>
  update<Partial<SalesDetails>>(PROGRESS_SALES_OVANTI_UPDATE, 'progress/updateOvanti/', { isActive });

export const updateSuperstore = (isActive: boolean) =>
  update<Partial<SuperstoreDetails>>(PROGRESS_SALES_SUPERSTORE_UPDATE, 'progress/updateSuperstore/', {
    isActive,
  });

export const fetchRulesAndStandardsData = (): RequestAction<RulesAndStandards> => ({
  type: PROGRESS_RULES_STANDARDS_FETCH,
  payload: { endpoint: 'progress/rulesAndStandards/' },
});

export const fetchPrevDayStatsData = (): RequestAction<PrevDayStats> => ({
  type: PROGRESS_PREV_DAY_STATS_FETCH,
  payload: { endpoint: 'progress/statsPerDay/' },
});

/** The chosen period's figures, unless they are here already. */
export const getStatsData =
  (): AppThunk<Promise<Outcome<PeriodStats> | undefined> | void> => (dispatch, getState) => {
    if (getProgressStatsData(getState()).isFetched) return;
    const mode = getProgressStatsFilterMode(getState());
    return dispatch<PeriodStats>({
      type: PROGRESS_FETCH_STATS,
      payload: { endpoint: `progress/salesStats/?${encodeForm(PERIODS[mode])}` },
      meta: { mode },
    });
  };

export const changeStatsMode =
  (filterMode: StatsPeriod): AppThunk =>
  (dispatch, getState) => {
    if (filterMode === getProgressStatsFilterMode(getState())) return;
    dispatch({ type: PROGRESS_CHANGE_STATS_MODE, filterMode });
  };

export const resetStats = () => ({ type: PROGRESS_RESET_STATS });
