import { SMS_CONFIRMATION_FLUSH, SMS_CONFIRMATION_REQUEST } from '@/core/actionTypes';
import { NavigationService } from '@/core/NavigationService';
import { didSucceed } from '@/core/request/envelope';
import type { RequestAction } from '@/core/store/types';
import { isWAAvailable } from '@/store/setting/selectors';
import type { AppThunk } from '@/store/types';

export interface CodeRequest {
  phone: string;
  type: string;
  /** Takes the typed code. */
  onSubmit?: (code: string) => unknown;
  onSuccess?: () => void;
  isLogin?: boolean;
  useWA?: boolean;
}

export const requestCode = (phone: string, type: string, useWA = false): RequestAction => ({
  type: SMS_CONFIRMATION_REQUEST,
  payload: {
    endpoint: `${useWA ? 'auth/sendWhatsApp/' : 'auth/sendSms/'}?phone=${phone.replace(/\D/g, '')}`,
    useAPIS: true,
    method: 'GET',
  },
  meta: { retry: { action: 'requestCode', params: [phone, type, useWA] } },
});

/** Has a code sent and, once the server has done so, opens the screen that takes it. */
export const request =
  ({
    phone,
    type,
    onSubmit,
    onSuccess,
    isLogin = false,
    useWA = false,
  }: CodeRequest): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const isWhatsApp = useWA && isWAAvailable(getState());
    const outcome = await dispatch(requestCode(phone, isLogin ? 'login' : type, isWhatsApp)).catch(
      () => undefined,
    );
    if (didSucceed(outcome)) {
      NavigationService.navigate('Code', { phone, type, onSubmit, onSuccess, useWA: isWhatsApp });
    }
  };

export const flush = () => ({ type: SMS_CONFIRMATION_FLUSH });
