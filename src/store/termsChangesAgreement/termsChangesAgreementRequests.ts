import { TERMS_CHANGES_ACCEPT, TERMS_CHANGES_FETCH, TERMS_CHANGES_SKIP } from '@/core/store/actionTypes';
import { defineRequest } from '@/core/request/defineRequest';

export interface AgreementInfo {
  status: number;
  dismissed_at: number | string | null;
  /** Until when agreeing may be put off. */
  dismiss_expire_at: number | string | null;
}

export interface ChangedDocument {
  document_id: number;
  title: string;
  link: string;
  change_date: number | string;
}

export const changedTerms = defineRequest<AgreementInfo & { docs?: ChangedDocument[] }>(TERMS_CHANGES_FETCH);
export const agreement = defineRequest(TERMS_CHANGES_ACCEPT);
export const putOff = defineRequest<AgreementInfo>(TERMS_CHANGES_SKIP);
