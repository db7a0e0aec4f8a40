import { combineReducers } from '@/core/store/combineReducers';
import {
  on,
  onDone,
  createFetchingReducer,
  createReducer,
  createSubmitReducer,
  take,
} from '@/core/store/reducerToolkit';
import { ofBranch } from '@/core/store/slice';
import { KNOWN_USERS } from '@/store/sessionRequests';
import {
  agreement,
  changedTerms,
  putOff,
  type AgreementInfo,
  type ChangedDocument,
} from '@/store/termsChangesAgreement/termsChangesAgreementRequests';

export const AGREEMENT_STATUS = {
  EMPTY: 1,
  /** Changes to read, which may be put off once. */
  WAITING: 2,
  /** The shop can't go on without agreeing. */
  EXPIRED: 3,
} as const;

const NOTHING_TO_AGREE: AgreementInfo = { status: AGREEMENT_STATUS.EMPTY };

const toInfo = ({ dismissed_at, dismiss_expire_at, status }: AgreementInfo) => ({
  dismissed_at,
  dismiss_expire_at,
  status,
});

/** Documents of the marketplace that changed, and the shop's agreement to them. */
const reducer = combineReducers({
  updateStatus: createSubmitReducer([agreement, putOff]),
  fetchStatus: createFetchingReducer(changedTerms),
  info: createReducer<AgreementInfo>(
    NOTHING_TO_AGREE,
    take(KNOWN_USERS, ({ docs }) => docs),
    on(changedTerms, (_state, answer) => toInfo(answer)),
    on(putOff, (_state, answer) => toInfo(answer)),
    onDone(agreement, () => NOTHING_TO_AGREE),
  ),
  items: createReducer<ChangedDocument[]>(
    [],
    on(changedTerms, (_state, { docs }) => docs ?? []),
    onDone(agreement, () => []),
  ),
});

export const termsChangesAgreement = ofBranch(reducer);
