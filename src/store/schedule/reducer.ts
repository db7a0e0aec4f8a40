import { createReducer } from '@/core/reducerToolkit';

export type ScheduleState = Record<string, unknown>;

export const schedule = createReducer<ScheduleState>({}, {});
