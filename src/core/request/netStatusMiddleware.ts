import { NET_STATUS } from '@/core/store/actionTypes';
import { crashLog } from '@/core/start/crashLog';
import { STATUS, type NetStatus } from '@/core/request/netStatus';
import { serverReturn } from '@/core/request/serverReturn';
import type { AppAction, RetryDescription, Step } from '@/core/store/types';

const NO_ANSWER = ['Network Error', 'Network request failed', 'timeout of 0ms exceeded'];

interface ResultPayload {
  response?: { status?: number };
  message?: string;
  data?: unknown;
  config?: unknown;
}

const isFailure = (payload?: ResultPayload | null) =>
  payload?.response?.status === 500 || NO_ANSWER.includes(payload?.message ?? '');

/** A payload with a `config` alone is the mark of a request that got no answer. */
const isAnswer = (payload?: ResultPayload | null) =>
  Boolean(payload?.config && (payload.data || payload.response));

const CHECK_AGAIN: RetryDescription = { action: 'check', params: [] };

/** Keeps whether the server can be reached, with the request to repeat once it can't. */
export function createNetStatusMiddleware<State>(readStatus: (state: State) => NetStatus): Step<State> {
  return ({ dispatch, getState }) =>
    (next) =>
    (action: AppAction) => {
      const payload = action.payload as ResultPayload | null | undefined;
      const retry = action.meta?.retry;
      if (isFailure(payload)) {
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
