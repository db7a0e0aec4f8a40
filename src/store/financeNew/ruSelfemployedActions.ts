import {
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
import { encodeForm } from '@/core/request/encodeForm';
import type { RequestAction } from '@/core/store/types';
import type { TaxNotice } from '@/store/financeNew/types';

type NoticeId = TaxNotice['notification_id'];

const changeNotice = (type: string, endpoint: string, id: NoticeId): RequestAction => ({
  type,
  payload: { endpoint, data: encodeForm({ notificationIds: [id] }) },
  meta: { id },
});

export const ruSelfEmployed_checkStatus = (): RequestAction => ({
  type: FINANCE_RU_SELFEMPLOYED_CHECK_STATUS,
  payload: { endpoint: 'fns/checkFnsBindRequest/' },
});

export const ruSelfEmployed_checkBanStatus = (): RequestAction => ({
  type: FINANCE_RU_SELFEMPLOYED_CHECK_BAN_STATUS,
  payload: { endpoint: 'fns/checkFnsBind/' },
});

/** Asks the tax service to bind the shop with this taxpayer number. */
export const ruSelfEmployed_sendRequest = (inn: string): RequestAction => ({
  type: FINANCE_RU_SELFEMPLOYED_SEND_REQUEST,
  payload: { endpoint: 'fns/sendFnsBindRequest/', data: encodeForm({ inn }) },
});

export const ruSelfEmployed_fetchApprovePage = (): RequestAction => ({
  type: FINANCE_RU_SELFEMPLOYED_FETCH_APPROVE_PAGE,
  payload: { endpoint: 'fns/approvePage/' },
});

export const ruSelfEmployed_resetStatus = () => ({ type: FINANCE_RU_SELFEMPLOYED_RESET_STATUS });

export const ruSelfEmployed_notifFetch = (): RequestAction => ({
  type: FINANCE_RU_SELFEMPLOYED_NOTIF_FETCH,
  payload: { endpoint: 'fnsNotification/', method: 'get' },
});

export const ruSelfEmployed_notifRead = (id: NoticeId) =>
  changeNotice(FINANCE_RU_SELFEMPLOYED_NOTIF_READ, 'fnsNotification/ackNotifications/', id);

export const ruSelfEmployed_notifDelete = (id: NoticeId) =>
  changeNotice(FINANCE_RU_SELFEMPLOYED_NOTIF_DELETE, 'fnsNotification/archNotifications/', id);

export const ruSelfEmployed_notifGetUnreadCount = (): RequestAction => ({
  type: FINANCE_RU_SELFEMPLOYED_NOTIF_GET_UNREAD_COUNT,
  payload: { endpoint: 'fnsNotification/haveUnread/', method: 'get' },
});
