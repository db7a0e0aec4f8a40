import { createReducer } from '@/core/reducerToolkit';

export type FinanceNewState = Record<string, unknown>;

export const financeNew = createReducer<FinanceNewState>({}, {});
