import { NOTIFICATION_SAVE_TOKEN } from '@/core/store/actionTypes';
import { defineRequest } from '@/core/request/defineRequest';

export const savedToken = defineRequest<unknown, { token: string }>(NOTIFICATION_SAVE_TOKEN);
