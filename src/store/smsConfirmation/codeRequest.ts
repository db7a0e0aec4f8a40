import { SMS_CONFIRMATION_REQUEST } from '@/core/store/actionTypes';
import { anything } from '@/core/answers/readers';
import { defineRequest, telling } from '@/core/request/defineRequest';
import type { RetryDescription } from '@/core/store/types';

/** Has a login code sent. */
export const codeRequest = defineRequest(SMS_CONFIRMATION_REQUEST, anything, {
  meta: telling<{ retry: RetryDescription }>(),
});
