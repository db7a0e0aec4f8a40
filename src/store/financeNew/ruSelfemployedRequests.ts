import {
  FINANCE_RU_SELFEMPLOYED_CHECK_BAN_STATUS,
  FINANCE_RU_SELFEMPLOYED_CHECK_STATUS,
  FINANCE_RU_SELFEMPLOYED_FETCH_APPROVE_PAGE,
  FINANCE_RU_SELFEMPLOYED_NOTIF_DELETE,
  FINANCE_RU_SELFEMPLOYED_NOTIF_FETCH,
  FINANCE_RU_SELFEMPLOYED_NOTIF_GET_UNREAD_COUNT,
  FINANCE_RU_SELFEMPLOYED_NOTIF_READ,
  FINANCE_RU_SELFEMPLOYED_SEND_REQUEST,
} from '@/core/store/actionTypes';
import { defineRequest } from '@/core/request/defineRequest';
import type { ApprovalPage, TaxNotice } from '@/store/financeNew/types';

interface BindingCheck {
  request_status?: string;
  title?: string;
  text?: string;
}

interface BanCheck {
  success: boolean;
  error?: string | number;
  title?: string;
}

interface NoticeMeta {
  id: TaxNotice['notification_id'];
}

export const bindingRequest = defineRequest(FINANCE_RU_SELFEMPLOYED_SEND_REQUEST);
export const bindingCheck = defineRequest<BindingCheck>(FINANCE_RU_SELFEMPLOYED_CHECK_STATUS);
export const banCheck = defineRequest<BanCheck>(FINANCE_RU_SELFEMPLOYED_CHECK_BAN_STATUS);
/** How the shop approves the binding with the tax service. */
export const approvalPage = defineRequest<Partial<ApprovalPage>>(FINANCE_RU_SELFEMPLOYED_FETCH_APPROVE_PAGE);

export const notices = defineRequest<{ items?: TaxNotice[]; count_of_unread?: number }>(
  FINANCE_RU_SELFEMPLOYED_NOTIF_FETCH,
);
export const noticeReading = defineRequest<unknown, NoticeMeta>(FINANCE_RU_SELFEMPLOYED_NOTIF_READ);
export const noticeRemoval = defineRequest<unknown, NoticeMeta>(FINANCE_RU_SELFEMPLOYED_NOTIF_DELETE);
export const unreadNotices = defineRequest<{ have_unread?: boolean }>(
  FINANCE_RU_SELFEMPLOYED_NOTIF_GET_UNREAD_COUNT,
);
