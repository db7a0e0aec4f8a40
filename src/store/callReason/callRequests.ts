import { anything } from '@/core/answers/readers';
import { CALL_REASON_FETCH, CALL_REASON_SEND } from '@/core/store/actionTypes';
import { defineRequest } from '@/core/request/defineRequest';

export const callNotice = defineRequest(CALL_REASON_SEND, anything);
export const callReasons = defineRequest(CALL_REASON_FETCH, anything);
