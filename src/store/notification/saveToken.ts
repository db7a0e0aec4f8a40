import { encodeForm } from '@/core/request/encodeForm';
import { savedToken } from '@/store/notification/notificationRequests';

/** Tells the server how to reach this device. Whoever sends it repeats it until it is done. */
export const saveToken = (token: string) =>
  savedToken(
    {
      endpoint: 'manager/addFcmToken/',
      data: encodeForm({ fcm_token: token }),
      allowMultiple: true,
      isBackground: true,
    },
    { token },
  );
