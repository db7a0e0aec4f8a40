import { createReducer } from '@/core/reducerToolkit';

export type ProductsState = Record<string, unknown>;

export const products = createReducer<ProductsState>({}, {});
