import {
  PROGRESS_CHANGE_STATS_MODE,
  PROGRESS_CLEAN_RATING_DATA,
  PROGRESS_RESET_STATS,
} from '@/core/store/actionTypes';
import { encodeForm } from '@/core/request/encodeForm';
import type { Outcome, RequestAction } from '@/core/store/types';
import { fetchDirectly } from '@/store/fetchDirectly';
import {
  bonuses,
  commission,
  furtherReviews,
  ovanti,
  overview,
  previousDay,
  ratingOverview,
  reviewsOfMark,
  rulesAndStandards,
  salesSettings,
  salesStats,
  superstore,
  superstoreUpdate,
} from '@/store/progress/progressRequests';
import { getProgressStatsData, getProgressStatsFilterMode } from '@/store/progress/selectors';
import type { Mark, StatsPeriod } from '@/store/progress/types';
import { getShopAddressCity } from '@/store/shop/selectors';
import type { AppThunk } from '@/store/types';

/** What a kind of request answers. */
type Answered<Kind extends (payload: never) => RequestAction> = Promise<
  ReturnType<Kind> extends RequestAction<infer T> ? Outcome<T> | undefined : never
>;

/** How many steps of a chart a period has, and how long a step is. */
const PERIODS: Record<StatsPeriod, { date_count: number; date_format: 'days' | 'weeks' | 'months' }> = {
  week: { date_count: 7, date_format: 'days' },
  month: { date_count: 30, date_format: 'days' },
  threeMonths: { date_count: 12, date_format: 'weeks' },
  year: { date_count: 12, date_format: 'months' },
};

const FIRST_REVIEWS = 10;

/** A shop without a city has no progress yet. */
export const getMainData = (): AppThunk<Answered<typeof overview>> => (dispatch, getState) =>
  getShopAddressCity(getState()) ? dispatch(overview({ endpoint: 'progress/' })) : Promise.resolve(undefined);

export const getSuperstoreData = () => superstore({ endpoint: 'progress/superstore/' });

/** The rating with the newest reviews of all marks. */
export const getRatingData =
  (limit = FIRST_REVIEWS): AppThunk<Answered<typeof ratingOverview>> =>
  (dispatch, getState) =>
    dispatch(ratingOverview.during(fetchDirectly(getState(), 'progress/rating/', { offset: 0, limit })));

export const getRatingDataAdditional = (offset = 0) =>
  furtherReviews({ endpoint: `progress/rating/?offset=${offset}` });

/** Reviews of one mark; without a limit, as many as the server likes. */
export const getRatingFeedback =
  (rating: Mark, offset = 0, limit = 0, shouldRefresh = false): AppThunk<Answered<typeof reviewsOfMark>> =>
  (dispatch, getState) => {
    const query = { rating, offset, ...(limit !== 0 && { limit }) };
    const answer = fetchDirectly(getState(), 'progress/ratingFeedback/', query);
    return dispatch(reviewsOfMark.during(answer, { rating, shouldRefresh }));
  };

export const cleanRatingData = () => ({ type: PROGRESS_CLEAN_RATING_DATA });

export const getSalesData = () => salesSettings({ endpoint: 'progress/salesSettings/' });

const fields = (values: Record<string, unknown>) => ({ data: encodeForm(values), allowMultiple: true });

export const updateCommission = (value: number) =>
  commission({ endpoint: 'distribution/updateCommission/', ...fields({ value }) });

export const updateBonuses = (value: number) =>
  bonuses({ endpoint: 'progress/updateBonuses/', ...fields({ value }) });

export const updateOvanti = (isActive: boolean) =>
  ovanti({ endpoint: 'progress/updateOvanti/', ...fields({ isActive }) });

export const updateSuperstore = (isActive: boolean) =>
  superstoreUpdate({ endpoint: 'progress/updateSuperstore/', ...fields({ isActive }) });

export const fetchRulesAndStandardsData = () =>
  rulesAndStandards({ endpoint: 'progress/rulesAndStandards/' });

export const fetchPrevDayStatsData = () => previousDay({ endpoint: 'progress/statsPerDay/' });

/** The chosen period's figures, unless they are here already. A renewal is for those that are, and may have grown old. */
export const getStatsData =
  (isRenewal = false): AppThunk<Answered<typeof salesStats>> =>
  (dispatch, getState) => {
    if (isRenewal !== Boolean(getProgressStatsData(getState()))) return Promise.resolve(undefined);
    const mode = getProgressStatsFilterMode(getState());
    const endpoint = `progress/salesStats/?${encodeForm(PERIODS[mode])}`;
    return dispatch(salesStats({ endpoint }, { mode, isRenewal }));
  };

export const changeStatsMode =
  (filterMode: StatsPeriod): AppThunk =>
  (dispatch, getState) => {
    if (filterMode === getProgressStatsFilterMode(getState())) return;
    dispatch({ type: PROGRESS_CHANGE_STATS_MODE, filterMode });
  };

export const resetStats = () => ({ type: PROGRESS_RESET_STATS });
