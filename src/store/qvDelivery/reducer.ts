import { createReducer } from '@/core/reducerToolkit';

export type QvDeliveryState = Record<string, unknown>;

export const qvDelivery = createReducer<QvDeliveryState>({}, {});
