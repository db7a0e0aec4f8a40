import { createReducer } from '@/core/reducerToolkit';

export type OrdersSmsDelayState = Record<string, unknown>;

export const ordersSmsDelay = createReducer<OrdersSmsDelayState>({}, {});
