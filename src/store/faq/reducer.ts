import { createReducer } from '@/core/reducerToolkit';

export type FaqState = Record<string, unknown>;

export const faq = createReducer<FaqState>({}, {});
