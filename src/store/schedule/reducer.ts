import { combineReducers } from '@/core/store/combineReducers';
import { createFetchingReducer, createReducer, createSubmitReducer, on } from '@/core/store/reducerToolkit';
import { type Removable, removalHandlers } from '@/core/store/removal';
import {
  exclusionRemoval,
  exclusions,
  exclusionUpdate,
  newExclusion,
  week,
  weekUpdate,
} from '@/store/schedule/scheduleRequests';
import {
  parseBESchedule,
  readExclusion,
  type ScheduleExclusion,
  type SchedulePeriod,
} from '@/store/schedule/scheduleUtils';

/** A flag that each fetched week says anew; a week that doesn't mention it lowers it. */
const createWeekFlag = (name: 'isAppliedTomorrow' | 'isAppliedMidnight') =>
  createReducer<boolean>(
    false,
    on(week, (_state, answer) => Boolean(answer[name])),
  );

/** When the shop is open: the usual week, and the days that differ from it. */
export const schedule = combineReducers({
  timetable: combineReducers({
    updateStatus: createSubmitReducer(weekUpdate),
    fetchStatus: createFetchingReducer(week),
    isAppliedTomorrow: createWeekFlag('isAppliedTomorrow'),
    isAppliedMidnight: createWeekFlag('isAppliedMidnight'),
    periods: createReducer<SchedulePeriod[]>(
      [],
      on([week, weekUpdate], (state, answer) => (answer.schedule ? parseBESchedule(answer.schedule) : state)),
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
      on([exclusions, newExclusion, exclusionUpdate], (state, { excludes }) =>
        Array.isArray(excludes) ? excludes.map(readExclusion) : state,
      ),
      // Today's part of an exclusion that has begun can't be changed any more.
      removalHandlers<ScheduleExclusion>(
        exclusionRemoval.type,
        (exclusion, id) => exclusion.id === id && !exclusion.is_today,
      ),
    ),
  }),
});
