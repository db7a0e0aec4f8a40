import { fulfilled, pending, rejected } from '@/core/store/reducerToolkit';
import type { ApiAnswer } from '@/core/request/envelope';
import type { AppAction, PromiseAction, Step } from '@/core/store/types';

const isPromise = (value: unknown): value is Promise<unknown> =>
  typeof (value as Promise<unknown> | null | undefined)?.then === 'function';

/** A successful answer without what was asked for is none. */
function insistOnWhole(value: unknown, isWhole: PromiseAction['isWhole']): unknown {
  const answer = value as ApiAnswer | undefined;
  if (!isWhole || !answer?.data?.status) return value;
  const result = answer.data.result;
  return result != null && isWhole(result) ? value : { ...answer, data: { ...answer.data, status: 0 } };
}

/**
 * Turns an action that carries a promise into its pending action now and its result action later. Of several questions
 * about the same thing only the latest one has a result. What one user asked for never reaches the next one.
 */
export function createPromiseMiddleware<State>(readUser: (state: State) => number): Step<State> {
  let turn = 0;
  const latest = new Map<string, number>();

  return ({ dispatch, getState }) =>
    (next) =>
    (action) => {
      const { type, payload, meta, about, isWhole } = action as PromiseAction;
      if (!isPromise(payload)) return next(action);

      const asked = (turn += 1);
      if (about) latest.set(about, asked);
      const isOutdated = () => about !== undefined && latest.get(about) !== asked;
      const user = readUser(getState());
      const isOfFormerUser = () => {
        const current = readUser(getState());
        return Boolean(user && current && user !== current);
      };

      const withMeta = meta === undefined ? {} : { meta };
      next({ type: pending(type), ...withMeta });

      const outcome = payload.then(
        (received) => {
          const value = insistOnWhole(received, isWhole);
          const result: AppAction = {
            type: isOfFormerUser() ? rejected(type) : fulfilled(type),
            ...(value != null && !isOfFormerUser() && { payload: value }),
            ...withMeta,
            turn: { asked, answered: (turn += 1) },
          };
          if (isOutdated()) return { value, action: result, isOutdated: true };
          dispatch(result);
          return { value, action: result };
        },
        (failure) => {
          if (!isOutdated()) dispatch({ type: rejected(type), payload: failure, ...withMeta, error: true });
          throw failure;
        },
      );
      // The rejected action has said it: a caller that doesn't wait for the outcome need not catch it.
      outcome.catch(() => undefined);
      return outcome;
    };
}
