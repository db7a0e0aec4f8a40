import { encodeForm } from '@/core/request/encodeForm';
import { savedToken } from '@/store/notification/notificationRequests';

/** Tells the server how to reach this device. */
export const saveToken = (token: string) =>
  savedToken({ endpoint: 'manager/addFcmToken/', data: encodeForm({ fcm_token: token }) }, { token });
