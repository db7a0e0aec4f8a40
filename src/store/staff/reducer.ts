import { createReducer } from '@/core/reducerToolkit';

export type StaffState = Record<string, unknown>;

export const staff = createReducer<StaffState>({}, {});
