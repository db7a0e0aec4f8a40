import { AUTH_CHECK, AUTH_LOGIN, AUTH_LOGOUT, ORDERS_FETCH_ALL } from '@/core/store/actionTypes';
import { NavigationService } from '@/core/navigation/NavigationService';
import { fulfilled, rejected } from '@/core/store/reducerToolkit';
import {
  getFirstError,
  getResult,
  isApiResponse,
  isSessionLost,
  isSuccessfulResponse,
  type ApiAnswer,
} from '@/core/request/envelope';
import { redactURL, toSafeJSON } from '@/core/request/redact';
import { appStart } from '@/core/start/appStart';
import { reportError } from '@/core/request/reportError';
import type { AppAction, Step } from '@/core/store/types';
import type { HttpConfig } from '@/platform/http/types';
import { FB_SERVICES } from '@/platform/services';

/** These find out about a lost session themselves. */
const STAYS_ON_LOST_SESSION = [fulfilled(AUTH_CHECK), rejected(AUTH_CHECK), rejected(AUTH_LOGIN)];

/** The crash log holds some ten thousand letters: a longer list would only push out the lines before it. */
const LOGGED_ORDERS = 30;

function logOrders(action: AppAction) {
  const result = getResult<{ items?: unknown }>(action);
  if (!Array.isArray(result?.items)) return logAnswer(action);
  const answer = action.payload as ApiAnswer;
  const items = result.items.slice(0, LOGGED_ORDERS);
  logAnswer({ ...action, payload: { ...answer, data: { ...answer.data, result: { ...result, items } } } });
}

const logAnswer = (action: AppAction) => FB_SERVICES.crashlytics.log(`HTTP answer: ${toSafeJSON(action)}`);

/** Turns an answer that reports no success into a rejected result, and tells the server of its error. */
export const apiErrorMiddleware: Step = () => (next) => (action) => {
  if (!isApiResponse(action)) return next(action);
  // Writing them out takes as long as drawing a card: the first ones are on screen before.
  if (action.type === fulfilled(ORDERS_FETCH_ALL)) appStart.after(() => logOrders(action));
  if (isSuccessfulResponse(action)) return next(action);
  // Whoever wants to leave has left by then.
  if (isSessionLost(action) && action.type === fulfilled(AUTH_LOGOUT)) return next(action);

  logAnswer(action);
  const error = getFirstError(action);
  if (isSessionLost(action) && !STAYS_ON_LOST_SESSION.includes(action.type)) {
    NavigationService.navigate('NotMain');
  }
  if (error && !error.hideError && action.type !== fulfilled(AUTH_CHECK)) {
    const { method, url = '' } = (action.payload as { config: HttpConfig }).config;
    reportError(
      method
        ? { error, request: `${method.toUpperCase()} ${redactURL(url)}` }
        : { error: 'request error', request: action.type },
    );
  }
  return next({ ...action, type: action.type.replace('FULFILLED', 'REJECTED') });
};
