import { combineReducers } from 'redux';

import {
  SCHEDULE_EXCLUSION_ADD,
  SCHEDULE_EXCLUSION_FETCH,
  SCHEDULE_EXCLUSION_REMOVE,
  SCHEDULE_EXCLUSION_UPDATE,
  SCHEDULE_FETCH,
  SCHEDULE_UPDATE,
} from '@/core/store/actionTypes';
import {
  createFetchingReducer,
  createReducer,
  createSubmitReducer,
  fulfilled,
} from '@/core/store/reducerToolkit';
import { type Removable, removalHandlers } from '@/core/store/removal';
import { getResult } from '@/core/request/envelope';
import {
  parseBESchedule,
  type ScheduleExclusion,
  type SchedulePeriod,
  type ServerWeek,
} from '@/store/schedule/scheduleUtils';

export interface WeekResult {
  schedule?: ServerWeek;
  isAppliedTomorrow?: boolean;
  isAppliedMidnight?: boolean;
}

export interface ExclusionsResult {
  excludes?: ScheduleExclusion[];
  /** The shop's own date. */
  today_date?: string;
}

/** A flag that each fetched week says anew; a week that doesn't mention it lowers it. */
const createWeekFlag = (name: 'isAppliedTomorrow' | 'isAppliedMidnight') =>
  createReducer<boolean>(false, {
    [fulfilled(SCHEDULE_FETCH)]: (state, action) => {
      const week = getResult<WeekResult>(action);
      return week ? Boolean(week[name]) : state;
    },
  });

/** When the shop is open: the usual week, and the days that differ from it. */
export const schedule = combineReducers({
  timetable: combineReducers({
    updateStatus: createSubmitReducer(SCHEDULE_UPDATE),
    fetchStatus: createFetchingReducer(SCHEDULE_FETCH),
    isAppliedTomorrow: createWeekFlag('isAppliedTomorrow'),
    isAppliedMidnight: createWeekFlag('isAppliedMidnight'),
    periods: createReducer<SchedulePeriod[]>(
      [],
      fulfilled<SchedulePeriod[]>([SCHEDULE_FETCH, SCHEDULE_UPDATE], (state, action) => {
        const week = getResult<WeekResult>(action)?.schedule;
        return week ? parseBESchedule(week) : state;
      }),
    ),
  }),
  exclusion: combineReducers({
    updateStatus: createSubmitReducer([SCHEDULE_EXCLUSION_ADD, SCHEDULE_EXCLUSION_UPDATE]),
    fetchStatus: createFetchingReducer(SCHEDULE_EXCLUSION_FETCH),
    shopTodayDate: createReducer<string>('', {
      [fulfilled(SCHEDULE_EXCLUSION_FETCH)]: (state, action) =>
        getResult<ExclusionsResult>(action)?.today_date || state,
    }),
    items: createReducer<Removable<ScheduleExclusion>[]>([], {
      ...fulfilled<Removable<ScheduleExclusion>[]>(
        [SCHEDULE_EXCLUSION_FETCH, SCHEDULE_EXCLUSION_ADD, SCHEDULE_EXCLUSION_UPDATE],
        (state, action) => getResult<ExclusionsResult>(action)?.excludes ?? state,
      ),
      // Today's part of an exclusion that has begun can't be changed any more.
      ...removalHandlers<ScheduleExclusion>(
        SCHEDULE_EXCLUSION_REMOVE,
        (exclusion, id) => exclusion.id === id && !exclusion.is_today,
      ),
    }),
  }),
});
