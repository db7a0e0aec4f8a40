import { createReducer } from '@/core/reducerToolkit';

export type TermsChangesAgreementState = Record<string, unknown>;

export const termsChangesAgreement = createReducer<TermsChangesAgreementState>({}, {});
