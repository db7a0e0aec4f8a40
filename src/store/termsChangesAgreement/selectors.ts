import { AGREEMENT_STATUS } from '@/store/termsChangesAgreement/reducer';
import type { RootState } from '@/store/types';

export const getTermsChangesAgreementItems = (state: RootState) => state.termsChangesAgreement.items;
/**
 * What the user has made of changed documents. `new` ones open by themselves, and whoever closes them puts them off. `put
 * off`, they wait until their day. Then nothing goes on without an agreement: they are `overdue`.
 */
export function getTermsState(state: RootState): 'agreed' | 'new' | 'put off' | 'overdue' {
  const { status, dismiss_expire_at: deadline } = state.termsChangesAgreement.info;
  if (status === AGREEMENT_STATUS.EXPIRED) return 'overdue';
  if (status !== AGREEMENT_STATUS.WAITING) return 'agreed';
  return deadline ? 'put off' : 'new';
}
export const getTermsChangesAgreementExpireDate = (state: RootState) =>
  state.termsChangesAgreement.info.dismiss_expire_at;
export const isTermsChangesAgreementFetching = (state: RootState) =>
  state.termsChangesAgreement.fetchStatus.isLoading;
export const isTermsChangesAgreementUpdating = (state: RootState) =>
  state.termsChangesAgreement.updateStatus.isFetching;
