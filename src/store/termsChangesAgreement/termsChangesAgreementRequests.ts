import { TERMS_CHANGES_ACCEPT, TERMS_CHANGES_FETCH, TERMS_CHANGES_SKIP } from '@/core/store/actionTypes';
import { anything, integer, list, needed, or, record, text, yes, type Content } from '@/core/answers/readers';
import { defineRequest } from '@/core/request/defineRequest';

const agreementFields = {
  status: integer,
  dismissed_at: text,
  /** Until when agreeing may be put off. */
  dismiss_expire_at: text,
};
const agreementInfo = record(agreementFields);
export type AgreementInfo = Content<typeof agreementInfo>;

const changedDocument = record({
  document_id: needed(integer),
  title: or(text, ''),
  link: or(text, ''),
  change_date: text,
});
export type ChangedDocument = Content<typeof changedDocument>;

export const changedTerms = defineRequest(
  TERMS_CHANGES_FETCH,
  record({ ...agreementFields, docs: list(changedDocument) }),
);
export const agreement = defineRequest(TERMS_CHANGES_ACCEPT, anything);
export const putOff = defineRequest(TERMS_CHANGES_SKIP, yes(agreementInfo));
