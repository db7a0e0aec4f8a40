import {
  on,
  onAsked,
  onDone,
  onFailed,
  createReducer,
  rejected,
  serverGone,
} from '@/core/store/reducerToolkit';
import type { AppAction } from '@/core/store/types';
import { login, logout, registration, sessionCheck, SESSIONS } from '@/store/sessionRequests';
import { codeRequest } from '@/store/smsConfirmation/codeRequest';
import {
  AUTH_CHECK,
  INITIAL_BANNER_VIEWED,
  REHYDRATE,
  SMS_CONFIRMATION_FLUSH,
} from '@/core/store/actionTypes';
import { t } from '@/core/texts/i18n';
import { getResult, isSuccessfulResponse } from '@/core/request/envelope';
import { kept, ofPhone } from '@/core/store/slice';
import { type SessionResult } from '@/store/sessionTypes';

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

/** A session that was opened or confirmed; an answer without one changes nothing. */
function openSession(state: AuthState, result: SessionResult | null): AuthState {
  if (!result?.m_id || !result.token) return state;
  return {
    ...state,
    id: parseInt(String(result.m_id), 10),
    token: result.token,
    isLoggedIn: true,
    isLoggedOut: false,
  };
}

const end = (state: AuthState): AuthState => ({ ...state, isFetching: false });

/**
 * The server said no; or it said yes, and the app could not take in all of its answer: that costs nobody a session. Nor
 * does it when there is no answer, or only one for a former session.
 */
function endRejected(state: AuthState, action: AppAction): AuthState {
  if (!action.payload) return end(state);
  return isSuccessfulResponse(action)
    ? { ...openSession(state, getResult(action)), isLoggedIn: true, isFetching: false }
    : { ...state, isLoggedIn: false, isFetching: false, id: 0, token: '' };
}

const reducer = createReducer<AuthState>(
  initialState,
  onAsked(SESSIONS, (state) => ({ ...state, isFetching: true })),
  // Also an answer without a session ends the request; no other one could start after it.
  onDone(SESSIONS, end),
  on([login, registration], openSession),
  onDone(sessionCheck, (state) => ({ ...state, isLoggedIn: true, isLoggedOut: false })),
  onAsked(codeRequest, (state) => ({ ...state, errorMsg: '' })),
  onFailed(codeRequest, (state, error) => ({ ...state, errorMsg: error?.msg || t('start.reg_error') })),
  onDone(logout, (state) => ({
    ...state,
    id: 0,
    token: '',
    isLoggedIn: false,
    isReady: true,
    isLoggedOut: true,
  })),
  {
    ...Object.fromEntries(SESSIONS.map(({ type }) => [rejected(type), endRejected])),
    [REHYDRATE]: (state, action) => {
      const stored = (action.payload as { auth?: AuthState } | undefined)?.auth;
      const ended = stored && { ...stored, isLoggedIn: false, isFetching: false, errorMsg: '' };
      return { ...state, ...ended, isReady: true };
    },
    [serverGone(AUTH_CHECK)]: end,
    [SMS_CONFIRMATION_FLUSH]: (state) => ({ ...state, errorMsg: '' }),
    [INITIAL_BANNER_VIEWED]: (state) => ({ ...state, isInitialBannerViewed: true }),
  },
);

export const auth = kept(ofPhone(reducer));
