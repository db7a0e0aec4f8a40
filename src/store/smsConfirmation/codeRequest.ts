import { SMS_CONFIRMATION_REQUEST } from '@/core/store/actionTypes';
import { defineRequest } from '@/core/request/defineRequest';
import type { RetryDescription } from '@/core/store/types';

/** Has a login code sent. */
export const codeRequest = defineRequest<unknown, { retry: RetryDescription }>(SMS_CONFIRMATION_REQUEST);
