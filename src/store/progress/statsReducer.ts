import { combineReducers } from '@/core/store/combineReducers';
import { PROGRESS_CHANGE_STATS_MODE, PROGRESS_RESET_STATS } from '@/core/store/actionTypes';
import { createFetchingReducer, createReducer, on } from '@/core/store/reducerToolkit';
import { salesStats } from '@/store/progress/progressRequests';
import type { StatsDetails, StatsPeriod } from '@/store/progress/types';

const NO_STATS: StatsDetails = { filterMode: 'week', data: {} };

export const stats = combineReducers({
  fetchStatus: createFetchingReducer(salesStats),
  details: createReducer<StatsDetails>(
    NO_STATS,
    // The other periods have grown as old: they are read anew once they are chosen.
    on(salesStats, (state, figures, { mode, isRenewal }) => ({
      ...state,
      data: { ...(!isRenewal && state.data), [mode]: figures },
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
