import { UNFINISHED_FORGET, UNFINISHED_KEEP } from '@/core/store/actionTypes';
import { isDeepEqual } from '@/core/store/isDeepEqual';
import type { Touched } from '@/store/unfinished/reducer';
import type { AppThunk, RootState } from '@/store/types';
import { getWorkplace } from '@/store/workplace/selectors';

/**
 * Work that somebody has begun and not sent, by subject: an item, a chat, the requisites. It waits on the phone for its
 * user in its branch. Only what was touched is kept, so the rest always is what the marketplace holds now.
 */
const NOTHING: Touched = {};

/** What was touched of a subject. */
export const getTouched = (state: RootState, subject: string): Touched =>
  state.unfinished[getWorkplace(state)]?.[subject] ?? NOTHING;

const NO_SUBJECTS: Readonly<Record<string, Touched>> = {};

/** All that waits for this user in this branch, by subject. */
export const getSubjects = (state: RootState) => state.unfinished[getWorkplace(state)] ?? NO_SUBJECTS;

/** The subjects with unfinished work whose names begin so. */
export const listSubjects = (state: RootState, beginning: string): string[] =>
  Object.keys(getSubjects(state)).filter((subject) => subject.startsWith(beginning));

/** As it comes back after a restart: what is undefined in a record isn't there any more. */
const asKept = (value: unknown): unknown => value && (JSON.parse(JSON.stringify(value)) as unknown);

const isSame = (one: unknown, other: unknown) =>
  isDeepEqual(one, other) || isDeepEqual(asKept(one), asKept(other));

/** What was typed, laid over what the marketplace holds; not where that has changed since. */
export function putTogether<T extends object>(current: T, touched: Touched): T {
  const held = current as Record<string, unknown>;
  const typed = Object.entries(touched).filter(([name, { was }]) => isSame(was, held[name]));
  if (typed.length === 0) return current;
  return { ...current, ...Object.fromEntries(typed.map(([name, { now }]) => [name, now])) };
}

const write =
  (subject: string, touched: Touched): AppThunk =>
  (dispatch, getState) => {
    const workplace = getWorkplace(getState());
    dispatch(
      Object.keys(touched).length
        ? { type: UNFINISHED_KEEP, payload: { workplace, subject, touched } }
        : { type: UNFINISHED_FORGET, payload: { workplace, subject } },
    );
  };

/** Keeps what is being typed. A field that is again as the marketplace holds it was never touched. */
export const keep =
  <T extends object>(subject: string, fields: Partial<T>, current: T): AppThunk =>
  (dispatch, getState) => {
    const touched: Record<string, Touched[string]> = { ...getTouched(getState(), subject) };
    for (const [name, now] of Object.entries(fields)) {
      const was = (current as Record<string, unknown>)[name];
      if (isSame(was, now)) delete touched[name];
      else touched[name] = { was, now };
    }
    dispatch(write(subject, touched));
  };

/**
 * Forgets the work; once it was sent, only what was sent: somebody may have typed on meanwhile, over what the marketplace
 * holds since then. Tells whether that was all.
 */
export const forget =
  (subject: string, sent?: object): AppThunk<boolean> =>
  (dispatch, getState) => {
    const held = sent as Record<string, unknown> | undefined;
    const typedOn = Object.entries(getTouched(getState(), subject))
      .filter(([name, { now }]) => held && !isSame(now, held[name]))
      .map(([name, { now }]) => [name, { was: held![name], now }]);
    dispatch(write(subject, Object.fromEntries(typedOn)));
    return typedOn.length === 0;
  };

/** Rewrites such work of all users and branches: with each run of the app its files have other addresses. */
export const rewriteAll =
  (rewrite: (touched: Touched) => Promise<Touched>): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    for (const [workplace, subjects] of Object.entries(getState().unfinished)) {
      for (const [subject, touched] of Object.entries(subjects)) {
        const rewritten = await rewrite(touched);
        if (rewritten === touched) continue;
        // Somebody may have gone on with it meanwhile.
        const latest = getState().unfinished[workplace]?.[subject];
        if (latest === touched) {
          dispatch({ type: UNFINISHED_KEEP, payload: { workplace, subject, touched: rewritten } });
        }
      }
    }
  };
