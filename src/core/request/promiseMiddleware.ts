import { fulfilled, pending, rejected } from '@/core/store/reducerToolkit';
import type { AppAction, Step } from '@/core/store/types';

const isPromise = (value: unknown): value is Promise<unknown> =>
  typeof (value as Promise<unknown> | null | undefined)?.then === 'function';

/** Turns an action that carries a promise into its pending action now and its result action later. */
export const promiseMiddleware: Step =
  ({ dispatch }) =>
  (next) =>
  (action) => {
    const { type, payload, meta } = action;
    if (!isPromise(payload)) return next(action);

    const withMeta = meta === undefined ? {} : { meta };
    next({ type: pending(type), ...withMeta });

    const outcome = payload.then(
      (value) => {
        const result: AppAction = {
          type: fulfilled(type),
          ...(value != null && { payload: value }),
          ...withMeta,
        };
        dispatch(result);
        return { value, action: result };
      },
      (failure) => {
        dispatch({ type: rejected(type), payload: failure, ...withMeta, error: true });
        throw failure;
      },
    );
    // The rejected action has said it: a caller that doesn't wait for the outcome need not catch it.
    outcome.catch(() => undefined);
    return outcome;
  };
