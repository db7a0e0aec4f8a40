import { combineReducers } from '@/core/store/combineReducers';
import { createFetchingReducer, createReducer, on, take } from '@/core/store/reducerToolkit';
import { ofBranch } from '@/core/store/slice';
import {
  bonuses,
  commission,
  ovanti,
  overview,
  previousDay,
  rulesAndStandards,
  salesSettings,
  superstore,
  superstoreUpdate,
} from '@/store/progress/progressRequests';
import { rating } from '@/store/progress/ratingReducer';
import { stats } from '@/store/progress/statsReducer';
import {
  prevDayStats,
  programmeTexts,
  type PrevDayStats,
  type ProgressMain,
  type Rule,
  type SalesDetails,
  type Superstore,
} from '@/store/progress/types';

/** How the shop does on the marketplace, and what it has agreed to. */
const reducer = combineReducers({
  main: combineReducers({
    fetchStatus: createFetchingReducer(overview),
    details: createReducer<ProgressMain>(
      { rating: 5, news_feed: [] },
      on(overview, (_state, details) => details),
    ),
  }),
  superstore: combineReducers({
    fetchStatus: createFetchingReducer(superstore),
    details: createReducer<Superstore>(
      { requirements: [], texts: programmeTexts({})! },
      take([superstore, superstoreUpdate], (details) => details),
    ),
  }),
  rating,
  sales: combineReducers({
    fetchStatus: createFetchingReducer(salesSettings),
    details: createReducer<SalesDetails>(
      {},
      take([salesSettings, bonuses, commission, ovanti], (details) => details),
    ),
  }),
  rulesAndStandards: combineReducers({
    fetchStatus: createFetchingReducer(rulesAndStandards),
    rules: createReducer<Rule[]>(
      [],
      take(rulesAndStandards, ({ rules }) => rules),
    ),
    standards: createReducer<Rule[]>(
      [],
      take(rulesAndStandards, ({ standards }) => standards),
    ),
  }),
  prevDayStats: combineReducers({
    fetchStatus: createFetchingReducer(previousDay),
    data: createReducer<PrevDayStats>(
      prevDayStats({})!,
      on(previousDay, (_state, day) => day),
    ),
  }),
  stats,
});

export const progress = ofBranch(reducer);
