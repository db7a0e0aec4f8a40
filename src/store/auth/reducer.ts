import {
  AUTH_CHECK,
  AUTH_LOGIN,
  AUTH_LOGOUT,
  INITIAL_BANNER_VIEWED,
  REGISTRATION_SUBMIT,
  REHYDRATE,
  SMS_CONFIRMATION_FLUSH,
  SMS_CONFIRMATION_REQUEST,
} from '@/core/store/actionTypes';
import { t } from '@/core/texts/i18n';
import {
  createReducer,
  fulfilled,
  pending,
  rejected,
  serverGone,
  updateMultipleFulfilled,
  updateMultiplePending,
  updateMultipleRejected,
} from '@/core/store/reducerToolkit';
import { getFirstError, getResult, isSuccessfulResponse } from '@/core/request/envelope';
import { SESSION_TYPES, type SessionResult } from '@/store/sessionTypes';

export interface AuthState {
  /** The user's id; 0 without a session. */
  id: number;
  token: string;
  /** The stored state has been restored; nothing at start-up goes on before it. */
  isReady: boolean;
  /** The session has been confirmed in this run. */
  isLoggedIn: boolean;
  /** A login, a registration or a session check is under way. */
  isFetching: boolean;
  isLoggedOut: boolean;
  /** Why the last code request failed. */
  errorMsg: string;
  isInitialBannerViewed: boolean;
}

const initialState: AuthState = {
  id: 0,
  token: '',
  isReady: false,
  isLoggedIn: false,
  isFetching: false,
  isLoggedOut: false,
  errorMsg: '',
  isInitialBannerViewed: false,
};

export function getStateUpdaterFromApi(
  _state: AuthState,
  result: SessionResult | null,
): Partial<AuthState> | void {
  if (!result?.m_id || !result.token) return;
  return {
    id: parseInt(String(result.m_id), 10),
    token: result.token,
    isLoggedIn: true,
    isFetching: false,
    isLoggedOut: false,
  };
}

export const auth = createReducer<AuthState>(initialState, {
  [REHYDRATE]: (state, action) => {
    const stored = (action.payload as { auth?: AuthState } | undefined)?.auth;
    const ended = stored && { ...stored, isLoggedIn: false, isFetching: false, errorMsg: '' };
    return { ...state, ...ended, isReady: true };
  },
  ...updateMultiplePending<AuthState>(SESSION_TYPES, () => ({ isFetching: true })),
  ...updateMultipleFulfilled<AuthState>([AUTH_LOGIN, REGISTRATION_SUBMIT], (state, result) => ({
    // Also an answer without a session ends the request; no other one could start after it.
    isFetching: false,
    ...getStateUpdaterFromApi(state, result),
  })),
  [fulfilled(AUTH_CHECK)]: (state) => ({ ...state, isLoggedIn: true, isLoggedOut: false, isFetching: false }),
  ...updateMultipleRejected<AuthState>(SESSION_TYPES, (state, _result, action) =>
    // The server said yes; that the app could not take in all of its answer costs nobody a session.
    isSuccessfulResponse(action)
      ? { ...getStateUpdaterFromApi(state, getResult(action)), isLoggedIn: true, isFetching: false }
      : { isLoggedIn: false, isFetching: false, id: 0, token: '' },
  ),
  [serverGone(AUTH_CHECK)]: (state) => ({ ...state, isFetching: false }),
  [pending(SMS_CONFIRMATION_REQUEST)]: (state) => ({ ...state, errorMsg: '' }),
  [rejected(SMS_CONFIRMATION_REQUEST)]: (state, action) => ({
    ...state,
    errorMsg: getFirstError(action)?.msg || t('start.reg_error'),
  }),
  [SMS_CONFIRMATION_FLUSH]: (state) => ({ ...state, errorMsg: '' }),
  [fulfilled(AUTH_LOGOUT)]: (state) => ({
    ...state,
    id: 0,
    token: '',
    isLoggedIn: false,
    isReady: true,
    isLoggedOut: true,
  }),
  [INITIAL_BANNER_VIEWED]: (state) => ({ ...state, isInitialBannerViewed: true }),
});
