import { combineReducers } from '@/core/store/combineReducers';
import { PROGRESS_CHANGE_STATS_MODE, PROGRESS_RESET_STATS } from '@/core/store/actionTypes';
import { createFetchingReducer, createReducer, on } from '@/core/store/reducerToolkit';
import { salesStats } from '@/store/progress/progressRequests';
import type { PeriodStats, StatsDetails, StatsPeriod, StatsSeries } from '@/store/progress/types';

const NO_SERIES: StatsSeries = {
  value: '0',
  comparison: { is_available: false, is_positive: false, value: '0', percentage: '0', period: '' },
  data: [{ value: 0, short_date: '', full_date: '' }],
};

export const NO_PERIOD: PeriodStats = {
  isFetched: false,
  average_mark: '0',
  completed_orders_count: 0,
  canceled_orders_count: 0,
  revenue: NO_SERIES,
  average_check: NO_SERIES,
  conversion: {
    percentage: '0',
    list_views: 0,
    shop_views: 0,
    products_views: 0,
    selected_products: 0,
    payed_products: 0,
  },
  clients: { all: 0, new: 0, second_purchase: 0, third_purchase: 0, regular: 0 },
  repeated_purchases: { count: 0, revenue: '0', conversion: '0' },
};

const NO_STATS: StatsDetails = {
  filterMode: 'week',
  data: { week: NO_PERIOD, month: NO_PERIOD, threeMonths: NO_PERIOD, year: NO_PERIOD },
};

export const stats = combineReducers({
  fetchStatus: createFetchingReducer(salesStats),
  details: createReducer<StatsDetails>(
    NO_STATS,
    on(salesStats, (state, figures, { mode }) => ({
      ...state,
      data: { ...state.data, [mode]: { ...figures, isFetched: true } },
    })),
    {
      // The period stands on the action itself.
      [PROGRESS_CHANGE_STATS_MODE]: (state, action) => ({
        ...state,
        filterMode: (action as unknown as { filterMode: StatsPeriod }).filterMode,
      }),
      [PROGRESS_RESET_STATS]: () => NO_STATS,
    },
  ),
});
