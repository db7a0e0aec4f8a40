import { NET_STATUS } from '@/core/store/actionTypes';
import { crashLog } from '@/core/start/crashLog';
import { STATUS, type NetStatus } from '@/core/request/netStatus';
import { serverReturn } from '@/core/request/serverReturn';
import type { AppAction, RetryDescription, Step, Thunk } from '@/core/store/types';

const NO_ANSWER = ['Network Error', 'Network request failed', 'timeout of 0ms exceeded'];

interface ResultPayload {
  response?: { status?: number };
  message?: string;
  data?: unknown;
  config?: unknown;
}

const isLost = (payload?: ResultPayload | null) => NO_ANSWER.includes(payload?.message ?? '');

const isBroken = (payload?: ResultPayload | null) => payload?.response?.status === 500;

/** A payload with a `config` alone is the mark of a request that got no answer. */
const isAnswer = (payload?: ResultPayload | null) =>
  Boolean(payload?.config && (payload.data || payload.response));

const CHECK_AGAIN: RetryDescription = { action: 'check', params: [] };

/**
 * Keeps whether the server can be reached, with the request to repeat once it can't. One that breaks over a single
 * request may well answer the others: a check tells, and only if that fails, too, is the app offline.
 */
export function createNetStatusMiddleware<State>(
  readStatus: (state: State) => NetStatus,
  check: () => Thunk<State, unknown>,
): Step<State> {
  return ({ dispatch, getState }) =>
    (next) =>
    (action: AppAction) => {
      const payload = action.payload as ResultPayload | null | undefined;
      const retry = action.meta?.retry;
      if (isBroken(payload) && !retry) {
        const result = next(action);
        if (readStatus(getState()) !== STATUS.OFFLINE) dispatch(check());
        return result;
      }
      if (isBroken(payload) || isLost(payload)) {
        if (readStatus(getState()) !== STATUS.OFFLINE) {
          crashLog.log(`Переходим в оффлайн режим, action:${action.type}`);
          dispatch({
            type: NET_STATUS,
            payload: { status: STATUS.OFFLINE, failedAction: retry ?? CHECK_AGAIN },
          });
        }
        return next(retry ? { type: action.type.replace('_REJECTED', '_SERVER_GONE') } : action);
      }
      if (isAnswer(payload) && readStatus(getState()) !== STATUS.ONLINE) {
        crashLog.log('Переходим в онлайн режим');
        dispatch({ type: NET_STATUS, payload: { status: STATUS.ONLINE } });
        serverReturn.tell();
      }
      return next(action);
    };
}
