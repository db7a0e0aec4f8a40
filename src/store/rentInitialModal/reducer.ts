import { createReducer } from '@/core/reducerToolkit';

export type RentInitialModalState = Record<string, unknown>;

export const rentInitialModal = createReducer<RentInitialModalState>({}, {});
