import { NOTIFICATION_SAVE_TOKEN } from '@/core/store/actionTypes';
import { encodeForm } from '@/core/request/encodeForm';
import type { RequestAction } from '@/core/store/types';

/** Tells the server how to reach this device. */
export const saveToken = (token: string): RequestAction => ({
  type: NOTIFICATION_SAVE_TOKEN,
  payload: { endpoint: 'manager/addFcmToken/', data: encodeForm({ fcm_token: token }) },
  meta: { token },
});
