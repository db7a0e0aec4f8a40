import { createReducer } from '@/core/reducerToolkit';

export type MerchState = Record<string, unknown>;

export const merch = createReducer<MerchState>({}, {});
