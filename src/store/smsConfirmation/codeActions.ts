import { SMS_CONFIRMATION_FLUSH } from '@/core/store/actionTypes';
import { NavigationService } from '@/core/navigation/NavigationService';
import { didSucceed } from '@/core/request/envelope';
import { insist } from '@/core/request/insist';
import { getCurrentRoute } from '@/store/navigation/selectors';
import { isWAAvailable } from '@/store/setting/selectors';
import { codeRequest } from '@/store/smsConfirmation/codeRequest';
import { getSmsConfirmationStatus } from '@/store/smsConfirmation/selectors';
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

export const requestCode = (phone: string, type: string, useWA = false) =>
  codeRequest(
    {
      endpoint: `${useWA ? 'auth/sendWhatsApp/' : 'auth/sendSms/'}?phone=${phone.replace(/\D/g, '')}`,
      useAPIS: true,
      method: 'GET',
    },
    { retry: { action: 'requestCode', params: [phone, type, useWA] } },
  );

/**
 * Has a code sent and, once the server has done so, opens the screen that takes it, unless the user has left meanwhile.
 * A second tap sends nothing; whoever comes back and asks for the same number again is sent another code, however soon.
 */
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
    if (getSmsConfirmationStatus(getState()).isFetching) return;
    const isWhatsApp = useWA && isWAAvailable(getState());
    const { key } = getCurrentRoute(getState());
    const outcome = await dispatch(insist(requestCode(phone, isLogin ? 'login' : type, isWhatsApp))).catch(
      () => undefined,
    );
    if (didSucceed(outcome) && getCurrentRoute(getState()).key === key) {
      NavigationService.navigate('Code', { phone, type, onSubmit, onSuccess, useWA: isWhatsApp });
    }
  };

export const flush = () => ({ type: SMS_CONFIRMATION_FLUSH });
