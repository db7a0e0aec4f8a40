import { getResult, isApiResponse, isSuccessfulResponse } from '@/core/request/envelope';
import type { RecordID, Step, Thunk, Turn } from '@/core/store/types';

/** The latest news of a record. */
interface Latest {
  /** What was asked for before this turn tells of an older state. */
  since: number;
  /** The turn in which it came. */
  came: number;
  /** The turn in which it was last heard to have changed. */
  changed?: number;
  /** It has left the phone: for good, or it may come back with the next answer that names it. */
  left?: 'for good' | 'the list';
}

/** Of two answers that were on their way together each may know something that the other one doesn't. */
const isUnsure = ({ since, came, changed = 0, left }: Latest, { asked, isOfChange }: Turn) => {
  const hasLeft = left === 'for good' && asked < since;
  return asked < came && !hasLeft && Boolean(isOfChange || asked < changed || left);
};

/**
 * Measures what an answer tells of each record by the latest news of it, which may be that it has left the phone. The
 * reducers hear of it by `isOvertaken`. A record of which the phone may not hold the latest state is read once more.
 */
export function createNewsMiddleware<State>(
  lookAnew: (of: string, id: RecordID) => Thunk<State, unknown>,
): Step<State> {
  const kinds = new Map<string, Map<RecordID, Latest>>();

  return ({ dispatch }) =>
    (next) =>
    (action) => {
      const { news, turn } = action;
      if (!news || !turn || (isApiResponse(action) && !isSuccessfulResponse(action))) return next(action);
      const { of, isOnly, isGone, isAll } = news;
      const known = kinds.get(of) ?? new Map<RecordID, Latest>();
      kinds.set(of, known);

      const meta = (action.meta ?? {}) as never;
      const ids = news.ids((getResult(action) ?? {}) as never, meta);
      const overtaken = new Set<RecordID>();
      const unsure = new Set<RecordID>();
      const { asked, answered, isOfChange } = turn;
      for (const id of ids) {
        const latest = known.get(id);
        if (latest && !isGone && isUnsure(latest, turn)) unsure.add(id);
        if (latest && asked < latest.since) {
          overtaken.add(id);
          // What is still on its way may have been read before this change.
          if (isOfChange) known.set(id, { ...latest, came: answered, changed: answered });
        } else {
          const since = isOfChange ? answered : asked;
          const changed = isOfChange ? answered : latest?.changed;
          known.set(id, { since, came: answered, changed, ...(isGone && { left: 'for good' }) });
        }
      }
      if (isAll?.(meta)) {
        const listed = new Set(ids);
        for (const [id, { since, came, changed, left }] of known) {
          if (left || listed.has(id)) continue;
          if (asked < came) overtaken.add(id);
          if (since < asked) known.set(id, { since: asked, came: answered, changed, left: 'the list' });
        }
      }

      const measured = {
        isOvertaken: (id: RecordID) => overtaken.has(id),
        isOld: isOnly && overtaken.size > 0,
      };
      const result = next({ ...action, turn: { ...turn, ...measured } });
      for (const id of unsure) dispatch(lookAnew(of, id));
      return result;
    };
}
