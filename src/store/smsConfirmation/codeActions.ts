import { SMS_CONFIRMATION_FLUSH } from '@/core/store/actionTypes';
import { NavigationService } from '@/core/navigation/NavigationService';
import { didSucceed } from '@/core/request/envelope';
import { insist } from '@/core/request/insist';
import type { Outcome } from '@/core/store/types';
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

/** What the next code is for, and the screen from which it was asked for. */
let wanted: (CodeRequest & { from?: string }) | undefined;

/** Has the code sent and opens the screen that takes it; also later, when the server was out of reach at first. */
export const send =
  (phone: string, type: string, useWA = false): AppThunk<Promise<Outcome | undefined>> =>
  async (dispatch, getState) => {
    const outcome = await dispatch(requestCode(phone, type, useWA));
    const isWaitedFor = wanted?.phone === phone && getCurrentRoute(getState()).key === wanted.from;
    if (wanted && isWaitedFor && didSucceed(outcome)) {
      const { onSubmit, onSuccess, type: purpose } = wanted;
      wanted = undefined;
      NavigationService.navigate('Code', { phone, type: purpose, onSubmit, onSuccess, useWA });
    }
    return outcome;
  };

/**
 * Has a code sent and, once the server has done so, opens the screen that takes it, unless the user has left meanwhile.
 * A second tap sends nothing; whoever comes back and asks for the same number again is sent another code, however soon.
 */
export const request =
  (code: CodeRequest): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    if (getSmsConfirmationStatus(getState()).isFetching) return;
    const { phone, type, isLogin = false, useWA = false } = code;
    wanted = { ...code, from: getCurrentRoute(getState()).key };
    const isWhatsApp = useWA && isWAAvailable(getState());
    await dispatch(insist(send(phone, isLogin ? 'login' : type, isWhatsApp))).catch(() => undefined);
  };

export const flush = () => ({ type: SMS_CONFIRMATION_FLUSH });
