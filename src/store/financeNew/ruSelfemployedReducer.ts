import { combineReducers } from '@/core/store/combineReducers';
import { FINANCE_RU_SELFEMPLOYED_RESET_STATUS } from '@/core/store/actionTypes';
import {
  createFetchingReducer,
  createReducer,
  on,
  onAnswer,
  onAsked,
  onFailed,
  take,
} from '@/core/store/reducerToolkit';
import { type Removable, removalHandlers } from '@/core/store/removal';
import { financeRecord } from '@/store/financeNew/financeRequests';
import {
  approvalPage,
  banCheck,
  bindingCheck,
  bindingRequest,
  noticeReading,
  noticeRemoval,
  notices,
  unreadNotices,
} from '@/store/financeNew/ruSelfemployedRequests';
import {
  type ApprovalPage,
  RU_FNS_BAN_STATUS,
  RU_FNS_STATUS,
  type TaxBinding,
  type TaxNotice,
} from '@/store/financeNew/types';

const NO_BAN = { hasBan: false, banStatus: RU_FNS_BAN_STATUS.EMPTY, banTitle: '' };

const NOT_BOUND: TaxBinding = { status: RU_FNS_STATUS.NOT_REQUESTED, error: null, ...NO_BAN };

const NO_PAGE: ApprovalPage = { title: '', info: [] };

/** A Russian self-employed shop's binding to the tax service, and the notices that come through it. */
export const ruSelfemployed = combineReducers({
  fetchStatus: createFetchingReducer([bindingRequest, approvalPage, bindingCheck, banCheck]),
  fns: createReducer<TaxBinding>(
    NOT_BOUND,
    on(bindingCheck, (state, { request_status: status, title, text }) => ({
      ...state,
      status: status ?? state.status,
      error: title || text ? { title: title || '', msg: text || '' } : state.error,
    })),
    onAsked(bindingRequest, (state) => ({ ...state, ...NO_BAN, error: null })),
    onFailed(bindingRequest, (state, error) => ({ ...state, error: error?.fields ?? state.error })),
    on(banCheck, (state, { success, error, title }) => ({
      ...state,
      hasBan: !success,
      banStatus: error || RU_FNS_BAN_STATUS.EMPTY,
      banTitle: title ?? '',
    })),
    onFailed(banCheck, (state) => ({ ...state, ...NO_BAN })),
    { [FINANCE_RU_SELFEMPLOYED_RESET_STATUS]: () => NOT_BOUND },
  ),
  ticketPage: createReducer<ApprovalPage>(
    NO_PAGE,
    take(approvalPage, (page) => page),
  ),
  notifFetchStatus: createFetchingReducer(notices),
  notifUpdateStatus: createFetchingReducer([noticeReading, noticeRemoval]),
  notif: createReducer<Removable<TaxNotice>[]>(
    [],
    onAnswer(notices, (_state, answer) => answer?.items ?? []),
    onAsked(noticeReading, (state, { id }) =>
      state.map((notice) => (notice.notification_id === id ? { ...notice, status: 'OLD' } : notice)),
    ),
    removalHandlers<TaxNotice>(noticeRemoval.type, (notice, id) => notice.notification_id === id),
  ),
  notifUnread: createReducer<number>(
    0,
    onAnswer(notices, (_state, answer) => answer?.count_of_unread ?? 0),
    onAsked(noticeReading, (state) => Math.max(0, state - 1)),
    onAnswer(unreadNotices, (_state, answer) => (answer?.have_unread ? 1 : 0)),
  ),
  shouldUseNewFlow: createReducer<boolean>(
    false,
    on(financeRecord, (state, { requisites }) => (requisites ? Boolean(requisites.fns_status) : state)),
  ),
});
