import { readAnswer } from '@/core/answers/readAnswer';
import { isYesReader } from '@/core/answers/readers';
import { isSessionLost } from '@/core/request/envelope';
import { fulfilled, pending, rejected } from '@/core/store/reducerToolkit';
import type { AppAction, PromiseAction, Step } from '@/core/store/types';

const isPromise = (value: unknown): value is Promise<unknown> =>
  typeof (value as Promise<unknown> | null | undefined)?.then === 'function';

/**
 * Turns an action that carries a promise into its pending action now and its result action later. Of several questions
 * about the same thing only the latest one has a result. What was asked for in one session never reaches the next one, nor
 * another branch of the shop, to which `moves` lead. What was asked for before an action that ends the waiting reaches
 * nobody.
 */
export function createPromiseMiddleware<State>(
  readSession: (state: State) => unknown,
  readBranch: (state: State) => number | undefined = () => undefined,
  moves: string[] = [],
): Step<State> {
  let turn = 0;
  const latest = new Map<string, number>();
  /** The turn in which an action without a promise last came by. */
  const passed = new Map<string, number>();

  return ({ dispatch, getState }) =>
    (next) =>
    (action) => {
      const { type, payload, meta, about, until = [], read, isWhole, news } = action as PromiseAction;
      if (!isPromise(payload)) {
        passed.set(type, turn);
        if (!action.news || action.turn) return next(action);
        return next({ ...action, turn: { asked: (turn += 1), answered: turn, isOfChange: true } });
      }

      const asked = (turn += 1);
      if (about) latest.set(about, asked);
      const isOutdated = () => about !== undefined && latest.get(about) !== asked;
      const session = readSession(getState());
      const isOfFormerOwner = () =>
        (session && readSession(getState()) !== session) || (branch && readBranch(getState()) !== branch);

      // Also what was asked between two sessions: it says nothing of the second one.
      const isOldRefusal = (value: unknown) =>
        readSession(getState()) !== session && isSessionLost({ payload: value });

      const isForgotten = () => [...until, ...moves].some((ending) => (passed.get(ending) ?? 0) >= asked);

      const withMeta = meta === undefined ? {} : { meta };
      next({ type: pending(type), ...withMeta });
      // Whoever asks for another branch has left this one.
      const branch = readBranch(getState());

      const outcome = payload.then(
        (received) => {
          const value = readAnswer(type, received, { read, isWhole });
          const isLost = isOfFormerOwner() || isOldRefusal(value) || isForgotten();
          const result: AppAction = {
            type: isLost ? rejected(type) : fulfilled(type),
            ...(value != null && !isLost && { payload: value }),
            ...withMeta,
            turn: { asked, answered: (turn += 1), ...(isYesReader(read) && { isOfChange: true }) },
            ...(news && !isLost && { news }),
          };
          if (isOutdated()) return { value, action: result, isOutdated: true };
          dispatch(result);
          return { value, action: result, ...((isLost || isForgotten()) && { isOutdated: true }) };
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
