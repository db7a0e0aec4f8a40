import type { RootState } from '@/store/types';

export const getTermsChangesAgreementItems = (state: RootState) => state.termsChangesAgreement.items;
export const getTermsChangesAgreementStatus = (state: RootState) => state.termsChangesAgreement.info.status;
export const getTermsChangesAgreementExpireDate = (state: RootState) =>
  state.termsChangesAgreement.info.dismiss_expire_at;
export const isTermsChangesAgreementFetching = (state: RootState) =>
  state.termsChangesAgreement.fetchStatus.isLoading;
export const isTermsChangesAgreementUpdating = (state: RootState) =>
  state.termsChangesAgreement.updateStatus.isFetching;
