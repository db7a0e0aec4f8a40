import { combineReducers } from '@/core/store/combineReducers';
import { createFetchingReducer, createReducer, on } from '@/core/store/reducerToolkit';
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
import type {
  PrevDayStats,
  ProgressMain,
  Rule,
  SalesDetails,
  SuperstoreDetails,
} from '@/store/progress/types';

const ANY_PERCENTAGE = { currentValue: 0, minValue: 0, maxValue: 100 };

/** How the shop does on the marketplace, and what it has agreed to. */
export const progress = combineReducers({
  main: combineReducers({
    fetchStatus: createFetchingReducer(overview),
    details: createReducer<ProgressMain>(
      {
        average_city_rating: 0,
        conversion: 0,
        finance: { earned: '0.00', currency: 'RUB', month_description: '' },
        opal_programm_profit: 0,
        reward_points: 0,
        rating: '5',
        stats: { should_show_products_alert: true, orders_per_month: 0, views_per_month: 0 },
        training_completed: 0,
        news_feed: [],
      },
      on(overview, (_state, details) => details),
    ),
  }),
  superstore: combineReducers({
    fetchStatus: createFetchingReducer(superstore),
    details: createReducer<SuperstoreDetails>(
      {
        isActive: false,
        isSuperStoreCompleted: false,
        requirements: [],
        texts: { main: { title: '' }, stats: { title: '' }, penalty: { title: '', items: [] } },
      },
      on([superstore, superstoreUpdate], (state, details) => ({ ...state, ...details })),
    ),
  }),
  rating,
  sales: combineReducers({
    fetchStatus: createFetchingReducer(salesSettings),
    details: createReducer<SalesDetails>(
      {
        ovanti: { isActive: false, isSwitchDisabled: false },
        commission: ANY_PERCENTAGE,
        bonuses: ANY_PERCENTAGE,
        acquiring: ANY_PERCENTAGE,
      },
      on([salesSettings, bonuses, commission, ovanti], (state, details) => ({
        ovanti: details.ovanti ?? state.ovanti,
        commission: details.commission ?? state.commission,
        bonuses: details.bonuses ?? state.bonuses,
        acquiring: details.acquiring ?? state.acquiring,
      })),
    ),
  }),
  rulesAndStandards: combineReducers({
    fetchStatus: createFetchingReducer(rulesAndStandards),
    rules: createReducer<Rule[]>(
      [],
      on(rulesAndStandards, (state, { rules }) => rules ?? state),
    ),
    standards: createReducer<Rule[]>(
      [],
      on(rulesAndStandards, (state, { standards }) => standards ?? state),
    ),
  }),
  prevDayStats: combineReducers({
    fetchStatus: createFetchingReducer(previousDay),
    data: createReducer<PrevDayStats>(
      {
        categories: [],
        main: { currency: '', day: '', diff: { isPositive: false, value: 0 }, sum: '0' },
      },
      on(previousDay, (_state, day) => day),
    ),
  }),
  stats,
});
