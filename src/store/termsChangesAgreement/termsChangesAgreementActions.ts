import { TERMS_CHANGES_ACCEPT, TERMS_CHANGES_FETCH, TERMS_CHANGES_SKIP } from '@/core/store/actionTypes';
import type { RequestAction } from '@/core/store/types';
import type { AgreementInfo, TermsChangesAnswer } from '@/store/termsChangesAgreement/reducer';

export const fetch = (): RequestAction<TermsChangesAnswer> => ({
  type: TERMS_CHANGES_FETCH,
  payload: { endpoint: 'manager/updatedDocuments/', method: 'get', useAPIS: true },
});

export const accept = (): RequestAction => ({
  type: TERMS_CHANGES_ACCEPT,
  payload: { endpoint: 'manager/documentAgree/', useAPIS: true },
});

/** Puts the agreement off; the server answers until when. */
export const skip = (): RequestAction<AgreementInfo> => ({
  type: TERMS_CHANGES_SKIP,
  payload: { endpoint: 'manager/documentDismiss/', useAPIS: true },
});
