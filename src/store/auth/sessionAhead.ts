import { AppState } from 'react-native';

import { getAuthID, getAuthToken, isAuthLoggedIn, isAuthReady } from '@/store/auth/selectors';
import * as sessionActions from '@/store/auth/sessionActions';
import { fetchAhead } from '@/store/ordersNew/listPages';
import { isAPIConfigReady } from '@/store/setting/selectors';
import * as settingActions from '@/store/setting/settingActions';
import type { AppThunk } from '@/store/types';

let ahead: unknown;

/**
 * Asks for the server's settings, then about the session, then for the orders, while the screens are still being
 * brought. The first of them goes on from wherever that has got to.
 */
export const begin = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  await dispatch(settingActions.fetchInfo());
  const state = getState();
  const hasSession = isAuthReady(state) && getAuthID(state) && getAuthToken(state);
  // A phone also starts the app for a message or a position, with nobody there to look at orders.
  if (ahead || !hasSession || !isAPIConfigReady(state) || AppState.currentState === 'background') return;
  ahead = dispatch(sessionActions.initialCheck());
  await ahead;
  if (isAuthLoggedIn(getState())) dispatch(fetchAhead());
};

/** The check of the session that a start makes; it may be on its way already. */
export const check = (): AppThunk<unknown> => (dispatch) => {
  const answer = ahead ?? dispatch(sessionActions.initialCheck());
  ahead = undefined;
  return answer;
};
