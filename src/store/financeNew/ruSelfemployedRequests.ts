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
import { anything, flag, id, integer, into, listed, or, record, text } from '@/core/answers/readers';
import { defineRequest, telling } from '@/core/request/defineRequest';
import { approvalPageContent, taxNotice, type TaxNotice } from '@/store/financeNew/types';

/** A code; 0 while there is no ban. */
const banReason = into(id, (code) => (code === '0' ? undefined : code));

interface NoticeMeta {
  id: TaxNotice['notification_id'];
}

export const bindingRequest = defineRequest(FINANCE_RU_SELFEMPLOYED_SEND_REQUEST, anything);
export const bindingCheck = defineRequest(
  FINANCE_RU_SELFEMPLOYED_CHECK_STATUS,
  record({ request_status: text, title: text, text }),
  { about: FINANCE_RU_SELFEMPLOYED_CHECK_STATUS },
);
export const banCheck = defineRequest(
  FINANCE_RU_SELFEMPLOYED_CHECK_BAN_STATUS,
  record({ success: or(flag, false), error: banReason, title: text }),
);
/** How the shop approves the binding with the tax service. */
export const approvalPage = defineRequest(FINANCE_RU_SELFEMPLOYED_FETCH_APPROVE_PAGE, approvalPageContent);

export const notices = defineRequest(
  FINANCE_RU_SELFEMPLOYED_NOTIF_FETCH,
  record({ items: listed(taxNotice), count_of_unread: integer }),
);
const ofNotice = { meta: telling<NoticeMeta>() };
export const noticeReading = defineRequest(FINANCE_RU_SELFEMPLOYED_NOTIF_READ, anything, ofNotice);
export const noticeRemoval = defineRequest(FINANCE_RU_SELFEMPLOYED_NOTIF_DELETE, anything, ofNotice);
export const unreadNotices = defineRequest(
  FINANCE_RU_SELFEMPLOYED_NOTIF_GET_UNREAD_COUNT,
  record({ have_unread: flag }),
);
