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

/** Whether something of a subject waits to be saved. */
export const isBegun =
  (subject: string): AppThunk<boolean> =>
  (_dispatch, getState) =>
    Object.keys(getTouched(getState(), subject)).length > 0;

const NO_SUBJECTS: Readonly<Record<string, Touched>> = {};

/** All that waits for this user in this branch, by subject. */
export const getSubjects = (state: RootState) => state.unfinished[getWorkplace(state)] ?? NO_SUBJECTS;

/** The subjects with unfinished work whose names begin so. */
export const listSubjects = (state: RootState, beginning: string): string[] =>
  Object.keys(getSubjects(state)).filter((subject) => subject.startsWith(beginning));

/**
 * As it comes back after a restart: what is undefined in a record isn't there any more. An emptied field is as good as
 * one that the marketplace holds as nothing.
 */
const asKept = (value: unknown): unknown =>
  value === null ? '' : value && (JSON.parse(JSON.stringify(value)) as unknown);

const isSame = (one: unknown, other: unknown) =>
  isDeepEqual(one, other) || isDeepEqual(asKept(one), asKept(other));

/** What was typed, laid over what the marketplace holds; not where that has changed since. */
export function putTogether<T extends object>(current: T, touched: Touched): T {
  const held = current as Record<string, unknown>;
  const typed = Object.entries(touched).filter(([name, { was }]) => isSame(was, held[name]));
  if (typed.length === 0) return current;
  return { ...current, ...Object.fromEntries(typed.map(([name, { now }]) => [name, now])) };
}

/** What was typed into fields that the marketplace has changed since. */
export const listOutdated = (touched: Touched, current: object): Touched =>
  Object.fromEntries(
    Object.entries(touched).filter(
      ([name, { was }]) => !isSame(was, (current as Record<string, unknown>)[name]),
    ),
  );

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

/** Forgets the work; once it was sent, only what was sent: somebody may have typed on meanwhile. */
export const forget =
  (subject: string, sent?: object): AppThunk =>
  (dispatch, getState) => {
    const held = sent as Record<string, unknown> | undefined;
    const typedOn = Object.entries(getTouched(getState(), subject))
      .filter(([name, { now }]) => held && !(name in held && isSame(now, held[name])))
      // The marketplace holds what was sent.
      .map(([name, { was, now }]) => [name, { was: name in held! ? held![name] : was, now }]);
    dispatch(write(subject, Object.fromEntries(typedOn)));
  };

/** Forgets these fields of the work, unless somebody has typed there since. */
export const drop =
  (subject: string, fields: Touched): AppThunk =>
  (dispatch, getState) => {
    const touched = getTouched(getState(), subject);
    const others = Object.entries(touched).filter(([name, field]) => !isDeepEqual(field, fields[name]));
    if (others.length < Object.keys(touched).length) dispatch(write(subject, Object.fromEntries(others)));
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
