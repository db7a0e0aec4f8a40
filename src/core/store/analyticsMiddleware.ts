import {
  AUTH_CHECK,
  AUTH_LOGIN,
  AUTH_LOGOUT,
  NAVIGATION,
  REGISTRATION_SUBMIT,
} from '@/core/store/actionTypes';
import { crashLog } from '@/core/start/crashLog';
import { fulfilled } from '@/core/store/reducerToolkit';
import { getResult } from '@/core/request/envelope';
import type { AppAction, Step } from '@/core/store/types';
import { FB_SERVICES } from '@/platform/services';

const setUserOfAnswer = (action: AppAction) =>
  crashLog.setUser(getResult<{ m_id: string | number }>(action)?.m_id ?? '');

/** Keeps the user and the screen of the crash and analytics services current. */
export function createAnalyticsMiddleware<State>(readUserID: (state: State) => number): Step<State> {
  const effects: Record<string, (action: AppAction, state: State) => void> = {
    [fulfilled(AUTH_CHECK)]: (_action, state) => crashLog.setUser(readUserID(state)),
    [fulfilled(REGISTRATION_SUBMIT)]: setUserOfAnswer,
    [fulfilled(AUTH_LOGIN)]: setUserOfAnswer,
    [fulfilled(AUTH_LOGOUT)]: () => crashLog.setUser(''),
    [NAVIGATION]: (action) => {
      const { routeName } = action.payload as { routeName: string };
      FB_SERVICES.analytics.logEvent(`Page_${routeName}`);
      crashLog.set('currentScreen', routeName);
      crashLog.logNavigation(routeName);
    },
  };
  return ({ getState }) =>
    (next) =>
    (action) => {
      const returned = next(action);
      if (Object.hasOwn(effects, action.type)) effects[action.type](action, getState());
      return returned;
    };
}
