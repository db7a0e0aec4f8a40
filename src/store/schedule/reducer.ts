import { combineReducers } from '@/core/store/combineReducers';
import {
  createFetchingReducer,
  createReducer,
  createSubmitReducer,
  on,
  take,
} from '@/core/store/reducerToolkit';
import { type Removable, removalHandlers } from '@/core/store/removal';
import { ofBranch } from '@/core/store/slice';
import {
  exclusionRemoval,
  exclusions,
  exclusionUpdate,
  newExclusion,
  week,
  weekUpdate,
} from '@/store/schedule/scheduleRequests';
import type { ScheduleExclusion, SchedulePeriod } from '@/store/schedule/types';

/** A flag that each fetched week says anew; a week that doesn't mention it lowers it. */
const createWeekFlag = (name: 'isAppliedTomorrow' | 'isAppliedMidnight') =>
  createReducer<boolean>(
    false,
    on(week, (_state, answer) => answer[name]),
  );

/** When the shop is open: the usual week, and the days that differ from it. */
const reducer = combineReducers({
  timetable: combineReducers({
    updateStatus: createSubmitReducer(weekUpdate),
    fetchStatus: createFetchingReducer(week),
    isAppliedTomorrow: createWeekFlag('isAppliedTomorrow'),
    isAppliedMidnight: createWeekFlag('isAppliedMidnight'),
    periods: createReducer<SchedulePeriod[]>(
      [],
      take(week, (answer) => answer.schedule ?? undefined),
      take(weekUpdate, (answer) => answer.schedule),
    ),
  }),
  exclusion: combineReducers({
    updateStatus: createSubmitReducer([newExclusion, exclusionUpdate]),
    fetchStatus: createFetchingReducer(exclusions),
    shopTodayDate: createReducer<string>(
      '',
      on(exclusions, (state, { today_date: today }) => today || state),
    ),
    items: createReducer<Removable<ScheduleExclusion>[]>(
      [],
      take(exclusions, ({ excludes }) => excludes ?? undefined),
      take([newExclusion, exclusionUpdate], ({ excludes }) => excludes),
      // Today's part of an exclusion that has begun can't be changed any more.
      removalHandlers<ScheduleExclusion>(
        exclusionRemoval.type,
        (exclusion, id) => exclusion.id === id && !exclusion.is_today,
      ),
    ),
  }),
});

export const schedule = ofBranch(reducer);
