import { FINANCE_RU_SELFEMPLOYED_RESET_STATUS } from '@/core/store/actionTypes';
import { encodeForm } from '@/core/request/encodeForm';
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
import type { TaxNotice } from '@/store/financeNew/types';

type NoticeId = TaxNotice['notification_id'];

export const ruSelfEmployed_checkStatus = () => bindingCheck({ endpoint: 'fns/checkFnsBindRequest/' });

export const ruSelfEmployed_checkBanStatus = () => banCheck({ endpoint: 'fns/checkFnsBind/' });

/** Asks the tax service to bind the shop with this taxpayer number. */
export const ruSelfEmployed_sendRequest = (inn: string) =>
  bindingRequest({ endpoint: 'fns/sendFnsBindRequest/', data: encodeForm({ inn }) });

export const ruSelfEmployed_fetchApprovePage = () => approvalPage({ endpoint: 'fns/approvePage/' });

export const ruSelfEmployed_resetStatus = () => ({ type: FINANCE_RU_SELFEMPLOYED_RESET_STATUS });

export const ruSelfEmployed_notifFetch = () => notices({ endpoint: 'fnsNotification/', method: 'get' });

const notice = (id: NoticeId) => encodeForm({ notificationIds: [id] });

export const ruSelfEmployed_notifRead = (id: NoticeId) =>
  noticeReading({ endpoint: 'fnsNotification/ackNotifications/', data: notice(id) }, { id });

export const ruSelfEmployed_notifDelete = (id: NoticeId) =>
  noticeRemoval({ endpoint: 'fnsNotification/archNotifications/', data: notice(id) }, { id });

export const ruSelfEmployed_notifGetUnreadCount = () =>
  unreadNotices({ endpoint: 'fnsNotification/haveUnread/', method: 'get' });
