import { AppState } from 'react-native';

import { getAuthID, getAuthToken, isAuthLoggedIn, isAuthReady } from '@/store/auth/selectors';
import * as sessionActions from '@/store/auth/sessionActions';
import { fetchAhead } from '@/store/ordersNew/listPages';
import { readGeoStatus } from '@/store/permissions/geoPermissionActions';
import { readNotifStatus } from '@/store/permissions/notifPermissionActions';
import { isAPIConfigReady } from '@/store/setting/selectors';
import * as settingActions from '@/store/setting/settingActions';
import type { AppThunk } from '@/store/types';

let ahead: unknown;
let isWaiting = false;

/**
 * Asks for the server's settings, then about the session, then for the orders, while the screens are still being
 * brought. The first of them goes on from wherever that has got to.
 */
export const begin = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  isWaiting = true;
  const settings = dispatch(settingActions.fetchInfo());
  // What the first screen offers and asks for depends on them.
  for (const read of [readGeoStatus, readNotifStatus]) dispatch(read()).catch(() => undefined);
  await settings;
  const state = getState();
  const hasSession = isAuthReady(state) && getAuthID(state) && getAuthToken(state);
  // A phone also starts the app for a message or a position, with nobody there to look at orders.
  if (!isWaiting || !hasSession || !isAPIConfigReady(state) || AppState.currentState === 'background') return;
  ahead = dispatch(sessionActions.initialCheck());
  await ahead;
  if (isAuthLoggedIn(getState())) await dispatch(fetchAhead());
};

/** Whether the requests of this start are still nobody's. */
export const isUntaken = () => isWaiting;

/** Takes over from the requests of this start: whoever comes later sends their own. */
export function take(): unknown {
  const answer = ahead;
  ahead = undefined;
  isWaiting = false;
  return answer;
}

/** The check of the session that a start makes; it may be on its way already. */
export const check = (): AppThunk<unknown> => (dispatch) => take() ?? dispatch(sessionActions.initialCheck());
