import { createReducer } from '@/core/reducerToolkit';

export type FloristAppointBlockState = Record<string, unknown>;

export const floristAppointBlock = createReducer<FloristAppointBlockState>({}, {});
