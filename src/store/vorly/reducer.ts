import { createReducer } from '@/core/reducerToolkit';

export type VorlyState = Record<string, unknown>;

export const vorly = createReducer<VorlyState>({}, {});
