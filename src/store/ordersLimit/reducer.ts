import { createReducer } from '@/core/reducerToolkit';

export type OrdersLimitState = Record<string, unknown>;

export const ordersLimit = createReducer<OrdersLimitState>({}, {});
