import { combineReducers } from 'redux';

import {
  PROGRESS_FETCH_MAIN,
  PROGRESS_FETCH_SUPERSTORE,
  PROGRESS_PREV_DAY_STATS_FETCH,
  PROGRESS_RULES_STANDARDS_FETCH,
  PROGRESS_SALES_BONUS_UPDATE,
  PROGRESS_SALES_COMMISSION_UPDATE,
  PROGRESS_SALES_FETCH,
  PROGRESS_SALES_OVANTI_UPDATE,
  PROGRESS_SALES_SUPERSTORE_UPDATE,
} from '@/core/store/actionTypes';
import {
  createExtractor,
  createFetchingReducer,
  createReducer,
  fulfilled,
} from '@/core/store/reducerToolkit';
import { getResult } from '@/core/request/envelope';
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
    fetchStatus: createFetchingReducer(PROGRESS_FETCH_MAIN),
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
      { [fulfilled(PROGRESS_FETCH_MAIN)]: (state, action) => getResult<ProgressMain>(action) ?? state },
    ),
  }),
  superstore: combineReducers({
    fetchStatus: createFetchingReducer(PROGRESS_FETCH_SUPERSTORE),
    details: createReducer<SuperstoreDetails>(
      {
        isActive: false,
        isSuperStoreCompleted: false,
        requirements: [],
        texts: { main: { title: '' }, stats: { title: '' }, penalty: { title: '', items: [] } },
      },
      fulfilled<SuperstoreDetails>(
        [PROGRESS_FETCH_SUPERSTORE, PROGRESS_SALES_SUPERSTORE_UPDATE],
        (state, action) => {
          const result = getResult<Partial<SuperstoreDetails>>(action);
          return result ? { ...state, ...result } : state;
        },
      ),
    ),
  }),
  rating,
  sales: combineReducers({
    fetchStatus: createFetchingReducer(PROGRESS_SALES_FETCH),
    details: createReducer<SalesDetails>(
      {
        ovanti: { isActive: false, isSwitchDisabled: false },
        commission: ANY_PERCENTAGE,
        bonuses: ANY_PERCENTAGE,
        acquiring: ANY_PERCENTAGE,
      },
      fulfilled<SalesDetails>(
        [
          PROGRESS_SALES_FETCH,
          PROGRESS_SALES_BONUS_UPDATE,
          PROGRESS_SALES_COMMISSION_UPDATE,
          PROGRESS_SALES_OVANTI_UPDATE,
        ],
        (state, action) => {
          const result = getResult<Partial<SalesDetails>>(action);
          if (!result) return state;
          return {
            ovanti: result.ovanti ?? state.ovanti,
            commission: result.commission ?? state.commission,
            bonuses: result.bonuses ?? state.bonuses,
            acquiring: result.acquiring ?? state.acquiring,
          };
        },
      ),
    ),
  }),
  rulesAndStandards: combineReducers({
    fetchStatus: createFetchingReducer(PROGRESS_RULES_STANDARDS_FETCH),
    rules: createReducer<Rule[]>([], {
      [fulfilled(PROGRESS_RULES_STANDARDS_FETCH)]: createExtractor(['rules']),
    }),
    standards: createReducer<Rule[]>([], {
      [fulfilled(PROGRESS_RULES_STANDARDS_FETCH)]: createExtractor(['standards']),
    }),
  }),
  prevDayStats: combineReducers({
    fetchStatus: createFetchingReducer(PROGRESS_PREV_DAY_STATS_FETCH),
    data: createReducer<PrevDayStats>(
      {
        categories: [],
        main: { currency: '', day: '', diff: { isPositive: false, value: 0 }, sum: '0' },
      },
      {
        [fulfilled(PROGRESS_PREV_DAY_STATS_FETCH)]: (state, action) =>
          getResult<PrevDayStats>(action) ?? state,
      },
    ),
  }),
  stats,
});
