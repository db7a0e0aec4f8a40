import { createSelector } from 'reselect';

import { withoutRemoved } from '@/core/store/removal';
import type { RootState } from '@/store/types';

export const getSchedulePeriods = (state: RootState) => state.schedule.timetable.periods;
export const isScheduleFetching = (state: RootState) => state.schedule.timetable.fetchStatus.isLoading;
export const isScheduleUpdating = (state: RootState) => state.schedule.timetable.updateStatus.isFetching;
export const isScheduleAppliedTomorrow = (state: RootState) => state.schedule.timetable.isAppliedTomorrow;
export const isScheduleAppliedMidnight = (state: RootState) => state.schedule.timetable.isAppliedMidnight;

export const getScheduleExclusions = createSelector(
  [(state: RootState) => state.schedule.exclusion.items],
  withoutRemoved,
);
export const getScheduleExclusionItem = (state: RootState, id?: string | number) =>
  id ? getScheduleExclusions(state).find((exclusion) => exclusion.id === id) : undefined;
export const isScheduleExclusionsFetching = (state: RootState) =>
  state.schedule.exclusion.fetchStatus.isLoading;
export const isScheduleExclusionsUpdating = (state: RootState) =>
  state.schedule.exclusion.updateStatus.isFetching;
export const getExclusionShopToday = (state: RootState) => state.schedule.exclusion.shopTodayDate;
