import { createReducer } from '@/core/reducerToolkit';

export type InvoicingState = Record<string, unknown>;

export const invoicing = createReducer<InvoicingState>({}, {});
