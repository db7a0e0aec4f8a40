import { CALL_REASON_FETCH, CALL_REASON_SEND } from '@/core/store/actionTypes';
import { defineRequest } from '@/core/request/defineRequest';

export const callNotice = defineRequest(CALL_REASON_SEND);
export const callReasons = defineRequest(CALL_REASON_FETCH);
