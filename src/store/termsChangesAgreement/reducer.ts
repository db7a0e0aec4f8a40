import { combineReducers } from 'redux';

import { TERMS_CHANGES_ACCEPT, TERMS_CHANGES_FETCH, TERMS_CHANGES_SKIP } from '@/core/store/actionTypes';
import {
  createFetchingReducer,
  createReducer,
  createSubmitReducer,
  fulfilled,
  updateMultipleFulfilled,
} from '@/core/store/reducerToolkit';
import { getResult } from '@/core/request/envelope';
import { KNOWN_USER_TYPES, type SessionResult } from '@/store/sessionTypes';

export const AGREEMENT_STATUS = {
  EMPTY: 1,
  /** Changes to read, which may be put off once. */
  WAITING: 2,
  /** The shop can't go on without agreeing. */
  EXPIRED: 3,
} as const;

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

export type TermsChangesAnswer = AgreementInfo & { docs?: ChangedDocument[] };

const NOTHING_TO_AGREE: AgreementInfo = {
  dismissed_at: null,
  dismiss_expire_at: null,
  status: AGREEMENT_STATUS.EMPTY,
};

/** Documents of the marketplace that changed, and the shop's agreement to them. */
export const termsChangesAgreement = combineReducers({
  updateStatus: createSubmitReducer([TERMS_CHANGES_ACCEPT, TERMS_CHANGES_SKIP]),
  fetchStatus: createFetchingReducer(TERMS_CHANGES_FETCH),
  info: createReducer<AgreementInfo>(NOTHING_TO_AGREE, {
    ...updateMultipleFulfilled(
      KNOWN_USER_TYPES,
      (_state, result: SessionResult | null) => result?.docs as AgreementInfo | undefined,
    ),
    ...updateMultipleFulfilled(
      [TERMS_CHANGES_FETCH, TERMS_CHANGES_SKIP],
      (_state, result: TermsChangesAnswer | null) =>
        result && {
          dismissed_at: result.dismissed_at,
          dismiss_expire_at: result.dismiss_expire_at,
          status: result.status,
        },
    ),
    ...fulfilled([TERMS_CHANGES_ACCEPT], () => NOTHING_TO_AGREE),
  }),
  items: createReducer<ChangedDocument[]>([], {
    [fulfilled(TERMS_CHANGES_FETCH)]: (state, action) => {
      const result = getResult<TermsChangesAnswer>(action);
      return result ? (result.docs ?? []) : state;
    },
    ...fulfilled<ChangedDocument[]>([TERMS_CHANGES_ACCEPT], () => []),
  }),
});
