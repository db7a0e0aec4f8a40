import { createReducer } from '@/core/reducerToolkit';

export type ThematicCategoriesState = Record<string, unknown>;

export const thematicCategories = createReducer<ThematicCategoriesState>({}, {});
