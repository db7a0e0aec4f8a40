import { FB_SERVICES } from '@/platform/services';
import { getFirebaseToken } from '@/store/notification/selectors';
import type { AppThunk } from '@/store/types';

/** Without a connection to its service some phones never tell. */
const PATIENCE = 2000;

/**
 * By which token the server reaches this phone. The phone itself knows: what it told the server may have arrived though
 * the answer was lost.
 */
export const readPushToken = (): AppThunk<Promise<string>> => async (_, getState) => {
  const told = FB_SERVICES.FCM.getToken().catch(() => '');
  const silence = new Promise<string>((resolve) => setTimeout(resolve, PATIENCE, ''));
  return (await Promise.race([told, silence])) || getFirebaseToken(getState());
};
