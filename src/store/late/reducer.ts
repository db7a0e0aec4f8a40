import { createReducer } from '@/core/reducerToolkit';

export type LateState = Record<string, unknown>;

export const late = createReducer<LateState>({}, {});
