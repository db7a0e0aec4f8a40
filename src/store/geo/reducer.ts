import { createReducer } from '@/core/reducerToolkit';

export type GeoState = Record<string, unknown>;

export const geo = createReducer<GeoState>({}, {});
