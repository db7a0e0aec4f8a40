import { createReducer } from '@/core/reducerToolkit';

export type OrdersNewState = Record<string, unknown>;

export const ordersNew = createReducer<OrdersNewState>({}, {});
