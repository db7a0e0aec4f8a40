import { createReducer } from '@/core/reducerToolkit';

export type ShopState = Record<string, unknown>;

export const shop = createReducer<ShopState>({}, {});
