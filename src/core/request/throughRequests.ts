import type { AppAction, RequestPayload, Thunk } from '@/core/store/types';

type Request = AppAction<RequestPayload>;

/**
 * The same action creator's work with each of its requests passed through a function, which gives what goes on in its
 * place or nothing to leave it out.
 */
export function throughRequests<R>(action: R, change: (request: Request) => Request | undefined): R {
  if (typeof action !== 'function') {
    const request = action as Request;
    // Whoever sends it takes nothing for "dropped", as after a repeat.
    return (request.payload?.endpoint ? (change(request) ?? leaveOut) : action) as R;
  }
  const thunk = action as Thunk<unknown, unknown>;
  const changed: Thunk<unknown, unknown> = (dispatch, getState) =>
    thunk(((inner: AppAction) => dispatch(throughRequests(inner, change))) as typeof dispatch, getState);
  return changed as R;
}

const leaveOut: Thunk<unknown, Promise<undefined>> = () => Promise.resolve(undefined);
