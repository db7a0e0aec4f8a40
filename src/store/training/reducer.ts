import { createReducer } from '@/core/reducerToolkit';

export type TrainingState = Record<string, unknown>;

export const training = createReducer<TrainingState>({}, {});
