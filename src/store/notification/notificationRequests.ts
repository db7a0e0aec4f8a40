import { NOTIFICATION_SAVE_TOKEN } from '@/core/store/actionTypes';
import { anything } from '@/core/answers/readers';
import { defineRequest, telling } from '@/core/request/defineRequest';

export const savedToken = defineRequest(NOTIFICATION_SAVE_TOKEN, anything, {
  meta: telling<{ token: string }>(),
});
