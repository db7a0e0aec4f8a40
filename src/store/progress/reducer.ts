import { createReducer } from '@/core/reducerToolkit';

export type ProgressState = Record<string, unknown>;

export const progress = createReducer<ProgressState>({}, {});
