import { AUTH_CHECK, INITIAL_BANNER_VIEWED } from '@/core/store/actionTypes';
import { appConfig } from '@/core/config/appConfig';
import { envConfig } from '@/core/config/envConfig';
import { i18n } from '@/core/texts/i18n';
import { NavigationService } from '@/core/navigation/NavigationService';
import { nowInSeconds } from '@/core/time/nowInSeconds';
import { rejected } from '@/core/store/reducerToolkit';
import * as requests from '@/store/sessionRequests';
import { encodeForm } from '@/core/request/encodeForm';
import { didSucceed, isSessionLost } from '@/core/request/envelope';
import { generateHashedURI } from '@/core/request/generateHashedURI';
import { attributionHeaders } from '@/core/request/requestMiddleware';
import { sendDirect } from '@/core/request/sendDirect';
import { getAdjustCluster, getAdjustInfo } from '@/store/adjust/selectors';
import { EVENTS, trackSessionEvent } from '@/store/attributionEvents';
import { inTurn } from '@/store/auth/inTurn';
import { getAuthID, getAuthToken, isAuthFetching } from '@/store/auth/selectors';
import { initChatsClient, stopChatsClient } from '@/store/chats/chatsClientActions';
import { readPushToken } from '@/store/notification/readPushToken';
import { isUserCourier } from '@/store/role/selectors';
import type { Outcome } from '@/core/store/types';
import type { SessionResult } from '@/store/sessionTypes';
import { getAPIConfig } from '@/store/setting/selectors';
import * as codeActions from '@/store/smsConfirmation/codeActions';
import type { AppThunk } from '@/store/types';

const FORM = { 'Content-Type': 'application/x-www-form-urlencoded' };

const sendCheck = (): AppThunk<Promise<unknown>> => async (dispatch, getState) => {
  const state = getState();
  const token = getAuthToken(state);
  const url =
    `${getAPIConfig(state).URL}manager/checkAccess/?m_id=${getAuthID(state)}&token=${token}&init=1` +
    `&app=${appConfig.id}&lang=${i18n.language}&partner_id=${envConfig.hashConfig.partner_id}`;
  const request = sendDirect<SessionResult>({
    url,
    method: 'post',
    headers: FORM,
    data: encodeForm({ clientTime: nowInSeconds() }),
  }).then(
    ({ data, status }) => ({ data, config: {}, response: { status } }),
    () => {
      // Whatever went wrong on the way, the server is out of reach: the session stays.
      throw { config: { url: generateHashedURI(url) }, response: { status: 500 } };
    },
  );
  const retry = { action: 'check' as const, params: [] };
  const outcome = await dispatch(requests.sessionCheck.during(request, { retry })).catch(() => undefined);
  const current = getAuthToken(getState());
  // Another tab has opened another session meanwhile.
  return current && current !== token ? dispatch(sendCheck()) : outcome;
};

/** Confirms a stored session. Without one it ends rejected at once, and nothing is sent. */
export const check = (): AppThunk<unknown> => (dispatch, getState) => {
  const state = getState();
  if (isAuthFetching(state)) return;
  if (!getAuthID(state) || !getAuthToken(state)) {
    return dispatch({ type: rejected(AUTH_CHECK), payload: { config: {}, data: { status: 0 } } });
  }
  return dispatch(inTurn(sendCheck()));
};

/** What only a session tells: the user's own name, the shop's city, and whether it is open. */
export const read = (): AppThunk<Promise<Outcome<SessionResult> | undefined>> => (dispatch) =>
  dispatch(check()) as Promise<Outcome<SessionResult> | undefined>;

const sendLogin =
  (phone: string, code: string): AppThunk<Promise<unknown>> =>
  (dispatch, getState) => {
    const state = getState();
    const request = sendDirect<SessionResult>({
      url:
        `${getAPIConfig(state).URL}manager/login/?lang=${i18n.language}&phone=${encodeURIComponent(phone)}` +
        `&code=${encodeURIComponent(code)}&app=${appConfig.id}&version=${appConfig.tutorialVersion}` +
        `&partner_id=${envConfig.hashConfig.partner_id}`,
      headers: attributionHeaders(getAdjustInfo(state)),
    }).then(
      ({ data }) => {
        trackSessionEvent(EVENTS.login, data.result, getAdjustCluster(getState()));
        return { data, config: {} };
      },
      () => {
        // Said on the code screen: the app doesn't go offline for it.
        throw undefined;
      },
    );
    const meta = { retry: { action: 'login' as const, params: [phone, code] } };
    return dispatch(requests.login.during(request, meta)).catch(() => undefined);
  };

/** Trades a phone number and a code for a session. */
export const login = (phone: string, code: string) => inTurn(sendLogin(phone, code));

/** A user whom the server didn't let go stays logged in, and learns it from whoever sends this. */
export const logout = (): AppThunk<Promise<Outcome | undefined>> => async (dispatch, getState) => {
  stopChatsClient();
  const data = encodeForm({ token: await dispatch(readPushToken()) });
  let isDone = false;
  try {
    const outcome = await dispatch(requests.logout({ endpoint: 'manager/removeToken/', data }));
    const hadEnded = isSessionLost({ payload: outcome?.value });
    isDone = !outcome || hadEnded || didSucceed(outcome);
    return hadEnded ? undefined : outcome;
  } finally {
    if (isDone) NavigationService.navigate('Loading');
    else if (!isUserCourier(getState())) dispatch(initChatsClient());
  }
};

/** Asks for a login code and opens the screen that takes it. */
export const request =
  (phone: string, useWA = false): AppThunk<Promise<void> | void> =>
  (dispatch) => {
    if (!phone) return;
    const onSubmit = (code: string) => dispatch(login(phone, code));
    return dispatch(codeActions.request({ phone, type: 'login', onSubmit, useWA }));
  };

/** The name by which the first check of a run is known. */
export const initialCheck = check;

export const initialBannerViewed = () => ({ type: INITIAL_BANNER_VIEWED });
