import { createSelector } from 'reselect';

import { progress } from '@/store/progress/reducer';
import type { RootState } from '@/store/types';

export const getProgressMainInfo = (state: RootState) => state.progress.main.details;
export const getProgressSuperstoreInfo = (state: RootState) => state.progress.superstore.details;
export const getProgressRatingInfo = (state: RootState) => state.progress.rating.details;
/** Whether further reviews are on their way. */
export const isProgressRatingAdditionalFetching = (state: RootState) =>
  state.progress.rating.additionalItemsFetchStatus.isLoading;
export const getProgressSalesInfo = (state: RootState) => state.progress.sales.details;
export const getProgressRulesAndStandardsData = createSelector(
  [
    (state: RootState) => state.progress.rulesAndStandards.rules,
    (state: RootState) => state.progress.rulesAndStandards.standards,
  ],
  (rules, standards) => ({ rules, standards }),
);
export const isProgressRulesAndStandardsFetching = (state: RootState) =>
  state.progress.rulesAndStandards.fetchStatus.isLoading;
export const getProgressPrevDayStatsData = (state: RootState) => state.progress.prevDayStats.data;
export const isProgressPrevDayStatsFetching = (state: RootState) =>
  state.progress.prevDayStats.fetchStatus.isLoading;
export const getProgressStatsFilterMode = (state: RootState) => state.progress.stats.details.filterMode;
/** The figures of the chosen period, once they have been read. */
export const getProgressStatsData = (state: RootState) =>
  state.progress.stats.details.data[getProgressStatsFilterMode(state)];
export const isProgressStatsFetching = (state: RootState) => state.progress.stats.fetchStatus.isLoading;
export const isProgressSceneFetching = (state: RootState, key: keyof RootState['progress']) =>
  state.progress[key].fetchStatus.isLoading;

const NOTHING = progress(undefined, { type: '' });
/** What a page of the section shows, beside whether it is being fetched. */
const CONTENT = {
  main: ['details'],
  superstore: ['details'],
  rating: ['details'],
  sales: ['details'],
  rulesAndStandards: ['rules', 'standards'],
  prevDayStats: ['data'],
} as const;
/** Whether a page has ever arrived: until then it holds nothing that is worth showing. */
export const isProgressSceneKnown = (state: RootState, key: keyof typeof CONTENT) => {
  const [known, empty] = [state.progress[key], NOTHING[key]] as unknown as Record<string, unknown>[];
  return CONTENT[key].some((part) => known[part] !== empty[part]);
};
