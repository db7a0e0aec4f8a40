import type { AppAction, Thunk } from '@/core/store/types';

/**
 * The same request, sent also right after an equal one. The pipeline takes that for a second tap; here somebody asks
 * again because the first one failed.
 */
export function insist<R>(request: R): R {
  if (typeof request === 'function') {
    const thunk = request as Thunk<unknown, unknown>;
    const insisting: Thunk<unknown, unknown> = (dispatch, getState) =>
      thunk(((action: AppAction) => dispatch(insist(action))) as typeof dispatch, getState);
    return insisting as R;
  }
  const { payload } = request as AppAction<{ endpoint?: string }>;
  return payload?.endpoint ? { ...request, payload: { ...payload, allowMultiple: true } } : request;
}
