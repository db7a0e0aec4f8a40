import { combineReducers } from 'redux';

import {
  FINANCE_FETCH,
  FINANCE_RU_SELFEMPLOYED_CHECK_BAN_STATUS,
  FINANCE_RU_SELFEMPLOYED_CHECK_STATUS,
  FINANCE_RU_SELFEMPLOYED_FETCH_APPROVE_PAGE,
  FINANCE_RU_SELFEMPLOYED_NOTIF_DELETE,
  FINANCE_RU_SELFEMPLOYED_NOTIF_FETCH,
  FINANCE_RU_SELFEMPLOYED_NOTIF_GET_UNREAD_COUNT,
  FINANCE_RU_SELFEMPLOYED_NOTIF_READ,
  FINANCE_RU_SELFEMPLOYED_RESET_STATUS,
  FINANCE_RU_SELFEMPLOYED_SEND_REQUEST,
} from '@/core/store/actionTypes';
import {
  createFetchingReducer,
  createReducer,
  fulfilled,
  pending,
  rejected,
} from '@/core/store/reducerToolkit';
import { type Removable, removalHandlers } from '@/core/store/removal';
import { getFirstError, getResult } from '@/core/request/envelope';
import {
  type ApprovalPage,
  type FinanceResult,
  RU_FNS_BAN_STATUS,
  RU_FNS_STATUS,
  type TaxBinding,
  type TaxNotice,
} from '@/store/financeNew/types';

interface StatusCheck {
  request_status?: string;
  title?: string;
  text?: string;
}

interface BanCheck {
  success: boolean;
  error?: string | number;
  title?: string;
}

const NO_BAN = { hasBan: false, banStatus: RU_FNS_BAN_STATUS.EMPTY, banTitle: '' };

const NOT_BOUND: TaxBinding = { status: RU_FNS_STATUS.NOT_REQUESTED, error: null, ...NO_BAN };

const NO_PAGE: ApprovalPage = { title: '', info: [] };

/** A Russian self-employed shop's binding to the tax service, and the notices that come through it. */
export const ruSelfemployed = combineReducers({
  fetchStatus: createFetchingReducer([
    FINANCE_RU_SELFEMPLOYED_SEND_REQUEST,
    FINANCE_RU_SELFEMPLOYED_FETCH_APPROVE_PAGE,
    FINANCE_RU_SELFEMPLOYED_CHECK_STATUS,
    FINANCE_RU_SELFEMPLOYED_CHECK_BAN_STATUS,
  ]),
  fns: createReducer<TaxBinding>(NOT_BOUND, {
    [fulfilled(FINANCE_RU_SELFEMPLOYED_CHECK_STATUS)]: (state, action) => {
      const { request_status: status, title, text } = getResult<StatusCheck>(action) ?? {};
      return {
        ...state,
        status: status ?? state.status,
        error: title || text ? { title: title || '', msg: text || '' } : state.error,
      };
    },
    [pending(FINANCE_RU_SELFEMPLOYED_SEND_REQUEST)]: (state) => ({ ...state, ...NO_BAN, error: null }),
    [rejected(FINANCE_RU_SELFEMPLOYED_SEND_REQUEST)]: (state, action) => ({
      ...state,
      error: getFirstError(action)?.fields ?? state.error,
    }),
    [fulfilled(FINANCE_RU_SELFEMPLOYED_CHECK_BAN_STATUS)]: (state, action) => {
      const check = getResult<BanCheck>(action);
      if (!check) return state;
      return {
        ...state,
        hasBan: !check.success,
        banStatus: check.error || RU_FNS_BAN_STATUS.EMPTY,
        banTitle: check.title ?? '',
      };
    },
    [rejected(FINANCE_RU_SELFEMPLOYED_CHECK_BAN_STATUS)]: (state) => ({ ...state, ...NO_BAN }),
    [FINANCE_RU_SELFEMPLOYED_RESET_STATUS]: () => NOT_BOUND,
  }),
  ticketPage: createReducer<ApprovalPage>(NO_PAGE, {
    [fulfilled(FINANCE_RU_SELFEMPLOYED_FETCH_APPROVE_PAGE)]: (state, action) => ({
      ...state,
      ...getResult<ApprovalPage>(action),
    }),
  }),
  notifFetchStatus: createFetchingReducer(FINANCE_RU_SELFEMPLOYED_NOTIF_FETCH),
  notifUpdateStatus: createFetchingReducer([
    FINANCE_RU_SELFEMPLOYED_NOTIF_READ,
    FINANCE_RU_SELFEMPLOYED_NOTIF_DELETE,
  ]),
  notif: createReducer<Removable<TaxNotice>[]>([], {
    [fulfilled(FINANCE_RU_SELFEMPLOYED_NOTIF_FETCH)]: (_state, action) =>
      getResult<{ items?: TaxNotice[] }>(action)?.items ?? [],
    [pending(FINANCE_RU_SELFEMPLOYED_NOTIF_READ)]: (state, { meta }) =>
      state.map((notice) => (notice.notification_id === meta?.id ? { ...notice, status: 'OLD' } : notice)),
    ...removalHandlers<TaxNotice>(
      FINANCE_RU_SELFEMPLOYED_NOTIF_DELETE,
      (notice, id) => notice.notification_id === id,
    ),
  }),
  notifUnread: createReducer<number>(0, {
    [fulfilled(FINANCE_RU_SELFEMPLOYED_NOTIF_FETCH)]: (_state, action) =>
      getResult<{ count_of_unread?: number }>(action)?.count_of_unread ?? 0,
    [pending(FINANCE_RU_SELFEMPLOYED_NOTIF_READ)]: (state) => Math.max(0, state - 1),
    [fulfilled(FINANCE_RU_SELFEMPLOYED_NOTIF_GET_UNREAD_COUNT)]: (_state, action) =>
      getResult<{ have_unread?: boolean }>(action)?.have_unread ? 1 : 0,
  }),
  shouldUseNewFlow: createReducer<boolean>(false, {
    [fulfilled(FINANCE_FETCH)]: (state, action) =>
      Boolean(getResult<FinanceResult>(action)?.requisites?.fns_status ?? state),
  }),
});
