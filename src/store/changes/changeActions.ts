import { CHANGES_BEGUN, CHANGES_ENDED, CHANGES_LOST, CHANGES_NOTED } from '@/core/store/actionTypes';
import { didSucceed, getFirstError, getResult, type ApiError } from '@/core/request/envelope';
import { inBackground } from '@/core/request/inBackground';
import { insist } from '@/core/request/insist';
import { tellFailure } from '@/core/request/tellFailure';
import { crashLog } from '@/core/start/crashLog';
import { isDeepEqual } from '@/core/store/isDeepEqual';
import type { Outcome, RequestAction } from '@/core/store/types';
import { t } from '@/core/texts/i18n';
import { askUntilAnswered } from '@/store/askUntilAnswered';
import { answersAwaited } from '@/store/changes/answersAwaited';
import {
  markOf,
  reasonOf,
  type AnyChange,
  type Change,
  type Ending,
  type Request,
} from '@/store/changes/defineChange';
import { judge, noteBefore } from '@/store/changes/judge';
import { awaitLook } from '@/store/changes/lookAgain';
import type { OpenChange } from '@/store/changes/reducer';
import { getOpenChange, idOf, matterOf } from '@/store/changes/selectors';
import { findEqual, getLine, isOutdated, listUnsettled, takeTurn } from '@/store/changes/turns';
import { findWatcher, isWatching, type Watcher } from '@/store/changes/watchers';
import { tellSeen } from '@/store/net/tellSeen';
import type { AppThunk } from '@/store/types';
import { getWorkplace, hasLeft } from '@/store/workplace/selectors';

/*
 * The way of a change:
 *
 * 1. `send` opens it in the store. An equal press joins it; another wish for the same matter waits until it has ended.
 *    Another one of what would happen twice doesn't wait: it is said not to be done.
 * 2. The marketplace says that it was done or refused: it has ended.
 * 3. When that answer is lost, `lookFor` reads what the marketplace holds until that tells whether it was done. A wish is
 *    sent again if all is still as it was before.
 * 4. `end` closes it, and the user is told once: by the screen that it was pressed on or, when that is gone, by another
 *    one that shows the matter or by the change itself.
 *
 * `resume` goes on with step 3 when whoever was at it is gone. Nothing is sent, for the first time or again, later than a
 * minute after its press.
 */

/** For so long a server may still be busy with a request that nobody waits for any more. */
const STILL_BUSY = 3000;
/** Between two looks while nothing can be read, at first and at the most. */
const PAUSE = 2000;
const LONGEST_PAUSE = 30_000;
/** So often a wish is sent before it is said not to be done. */
const TRIES = 3;
/** For so long somebody waits for what they have pressed. A locked phone stands still, and goes on hours later. */
const AWAITED = 60_000;

type Ended = Promise<Ending | undefined>;

/** What was sent in this run, by id. */
const sentNow = new Map<string, AnyChange>();

/**
 * Sends a change. Resolves with how it ended, once that is known; with nothing when the user has left or wants something
 * else by then.
 */
export const send = <Sent, Mark, Result>(
  change: Change<Sent, Mark, Result>,
  sent: Sent,
  presser?: Watcher,
): AppThunk<Promise<Ending<Result> | undefined>> => {
  return async (dispatch, getState) => {
    const mark = markOf(change, sent);
    const about = change.about?.(mark);
    const pressed = getState();
    const begunAt = Date.now();
    const getOpen = () => getOpenChange(getState(), change, about);
    const id = getOpen()?.id ?? idOf(pressed, change, about);
    const pressers = new Set(presser ? [presser] : []);

    const equal = findEqual(id, mark);
    if (equal) {
      if (presser) equal.pressers.add(presser);
      return equal.ending as Promise<Ending<Result> | undefined>;
    }
    const isWish = 'record' in change;
    if (!isWish && listUnsettled(id).length > 0) {
      const ending: Ending<Result> = { status: 'notDone' };
      if (presser) presser.onEnd(ending as Ending<never>);
      else dispatch(tellAfar(change, ending, mark));
      return ending;
    }
    const isTaken = () => !!(getState().changes[id] ?? getOpen());
    if (!isWish && isTaken()) return undefined;

    // Other tabs take up what they see open and nobody has in hand: it is opened by whoever has it in hand already.
    return takeTurn(id, { change, mark, pressers, isDeed: !isWish }, async () => {
      // One that another tab has just ended may still stand here as open.
      const other = getOpen();
      if (other && !isDeepEqual(other.mark, mark)) await dispatch(takeUp(change, other));
      // The user may have left for another branch while somebody else had it in hand.
      if (isTaken() || hasLeft(pressed, getState())) return undefined;
      sentNow.set(id, change);
      const open: OpenChange = {
        id,
        matter: matterOf(change, about),
        begunAt,
        name: change.name,
        workplace: getWorkplace(getState()),
        mark,
        isKept: Boolean(change.isKept),
      };
      dispatch({ type: CHANGES_BEGUN, payload: open });
      if (change.begin) dispatch(change.begin(mark));
      return dispatch(begin(change, sent, open));
    }) as Promise<Ending<Result> | undefined>;
  };
};

/** How things stand right before, as far as the phone knows or else as the marketplace says. */
const readBefore = (
  change: AnyChange,
  mark: unknown,
): AppThunk<Promise<{ before?: unknown; error?: ApiError }>> => {
  return async (dispatch, getState) => {
    const held = change.held?.(getState(), mark);
    if (held != null) return { before: held };
    const isWish = 'record' in change;
    const look = () => dispatch(readMatter(change, mark));
    let { found, error } = await look();
    // One lost answer is no reason to give up what somebody has pressed.
    if (!found && !error) {
      await awaitLook(PAUSE);
      ({ found, error } = await look());
    }
    if (!found) return { error };
    return {
      before: isWish ? (change.record(found, mark) ?? undefined) : (change.note(found, mark) ?? null),
    };
  };
};

/** Sends what was opened, once it is known how things stood. */
const begin = (change: AnyChange, sent: unknown, open: OpenChange): AppThunk<Ended> => {
  return async (dispatch) => {
    const { id, mark } = open;
    const { before, error } = await dispatch(readBefore(change, mark));
    // Whoever logs in next must not send it.
    if (!dispatch(isOpen(open))) return undefined;
    // Nothing has been sent yet.
    if (before === undefined) {
      return dispatch(end(change, id, { status: 'notDone', ...(error && { reason: error.msg }) }));
    }
    dispatch({ type: CHANGES_NOTED, payload: { id, note: noteBefore(change, mark, before) } });
    return dispatch(sendOpen(change, sent, open, before));
  };
};

const sendOpen = (
  change: AnyChange,
  sent: unknown,
  open: OpenChange,
  latest: unknown,
  tries = 1,
): AppThunk<Ended> => {
  return async (dispatch, getState) => {
    const { id, mark, begunAt } = open;
    if (Math.abs(Date.now() - begunAt) > AWAITED && !change.isSequel)
      return dispatch(end(change, id, NOT_DONE));
    const request =
      'record' in change
        ? change.send(sent, { ...(latest as object), ...change.wish(mark) })
        : change.send(sent);
    const outcome = await answersAwaited.add(dispatch(ask(request)));
    const isDone = didSucceed(outcome);
    let result = getResult({ payload: outcome?.value });
    if (isDone && result === null && !outcome?.action.news?.isGone && dispatch(isOpen(open)))
      result = await dispatch(readOutcome(change, open));
    const lose = () => dispatch({ type: CHANGES_LOST, payload: { id, lostAt: Date.now() } });
    // The user has gone elsewhere: the answer isn't for whoever is here now.
    if (!dispatch(isOpen(open))) {
      lose();
      return undefined;
    }
    if (isDone) {
      // What is being read meanwhile may still tell how things were.
      if (change.isBeingRead?.(getState())) void dispatch(ask(change.read(mark)));
      return dispatch(end(change, id, { status: 'done', ...(result !== null && { result }) }));
    }
    const error = getFirstError({ payload: outcome?.value });
    const refused: Ending | undefined = error && { status: 'refused', error };
    if (refused && tries === 1) return dispatch(end(change, id, refused));
    lose();
    // What is refused the second time may have been done at the first.
    const repeat = (found: unknown): Ended =>
      !('record' in change) || change.isOnce?.(mark) || refused || tries === TRIES
        ? Promise.resolve(dispatch(end(change, id, refused ?? { status: 'notDone' })))
        : dispatch(sendOpen(change, sent, open, change.record(found, mark), tries + 1));
    return dispatch(lookFor(change, open, repeat));
  };
};

/** What came of a change that the marketplace has done without saying more. The phone then holds it, too. */
const readOutcome = (change: AnyChange, { id, mark }: OpenChange): AppThunk<Promise<unknown>> => {
  return async (dispatch, getState) => {
    const { found } = await dispatch(readMatter(change, mark));
    const open = getState().changes[id] as OpenChange | undefined;
    const verdict = found && open ? judge(change, found, mark, open.note) : 'untold';
    return typeof verdict === 'object' && verdict.status === 'done' ? (verdict.result ?? null) : null;
  };
};

/**
 * Asks what the marketplace holds until it tells. Resolves with nothing when the user has gone elsewhere; whoever comes
 * back to this workplace goes on.
 */
const lookFor = (
  change: AnyChange,
  open: OpenChange,
  repeat?: (found: unknown) => Ended,
): AppThunk<Ended> => {
  return async (dispatch, getState) => {
    const { id } = open;
    const start = Date.now();
    let wasRefused = false;
    for (let time = PAUSE; dispatch(isOpen(open)); time = Math.min(time * 2, LONGEST_PAUSE)) {
      // From before the look: what is done during it may not show in it.
      const lookedAt = Date.now();
      const { found, error } = await dispatch(readMatter(change, getState().changes[id].mark));
      if (!dispatch(isOpen(open))) break;
      // Another tab may have sent it, and been closed just now: its last word may have come only during the look.
      const { mark, note, lostAt = start } = getState().changes[id];
      // The app was ended before anything was sent.
      const isUnsent = note === undefined;
      const busyFor = isUnsent ? 0 : STILL_BUSY - Math.abs(lookedAt - lostAt);
      // One refused look may only mean "not now".
      const isTold = found && (!error || wasRefused);
      wasRefused = Boolean(error);
      const verdict = !isTold ? 'untold' : isUnsent ? NOT_DONE : judge(change, found, mark, note);
      const isUnread = verdict === 'untold';
      dispatch({ type: CHANGES_LOST, payload: { id, isUnread } });

      if (verdict !== 'untold' && verdict !== 'asBefore' && verdict.status === 'done') {
        return dispatch(end(change, id, verdict));
      }
      if (!isUnread && busyFor <= 0) {
        const isWanted = verdict === 'asBefore' && !isOutdated(id);
        return isWanted && repeat ? repeat(found) : dispatch(end(change, id, NOT_DONE));
      }
      await awaitLook(isUnread ? time : busyFor);
    }
    return undefined;
  };
};

const NOT_DONE: Ending = { status: 'notDone' };

const end = (change: AnyChange, id: string, ending: Ending): AppThunk<Ending | undefined> => {
  return (dispatch, getState) => {
    const { mark } = getState().changes[id];
    if (change.after) dispatch(change.after(ending, mark));
    dispatch({ type: CHANGES_ENDED, payload: id });
    if (isOutdated(id)) return undefined;
    const pressedOn = [...(getLine(id)[0]?.pressers ?? [])].filter(isWatching);
    const other = findWatcher(idOf(getState(), change, change.about?.(mark)));
    const watching = pressedOn.length > 0 ? pressedOn : other ? [other] : [];
    watching.forEach(({ onEnd }) => onEnd(ending as Ending<never>));
    if (watching.length === 0) dispatch(tellAfar(change, ending, mark));
    return ending;
  };
};

const tellAfar = (change: AnyChange, ending: Ending, mark: unknown): AppThunk =>
  change.tell ? change.tell(ending, mark) : tellSeen(() => tellEnding(ending));

/** Says in the usual words that something was refused or not done. */
export const tellEnding = (ending: Ending) => {
  if (ending.status !== 'done') tellFailure(reasonOf(ending));
};

/** Goes on with what nobody has in hand: after a start, a login, in another branch, or when another tab was closed. */
export const resume = (known: AnyChange[]): AppThunk => {
  return (dispatch, getState) => {
    for (const open of Object.values(getState().changes)) {
      const { id, name } = open;
      const change = sentNow.get(id) ?? known.find((one) => one.name === name);
      if (!change || getLine(id).length > 0 || !dispatch(isOpen(open))) continue;
      const isOver = () => !dispatch(isOpen(open));
      const turn = { change, mark: open.mark, pressers: new Set<Watcher>(), isOver };
      void takeTurn(id, turn, () => dispatch(takeUp(change, open)));
    }
  };
};

/**
 * Goes on with what another tab or an earlier run has sent. One that can't be made out would stand in the way of all
 * that follow: it is given up, and the user told.
 */
const takeUp = (change: AnyChange, open: OpenChange): AppThunk<Ended> => {
  return async (dispatch) => {
    try {
      const ending = await dispatch(lookFor(change, open));
      // This run may have read it meanwhile, as it was before, and taken that for newer than the look.
      if (ending?.status === 'done') void dispatch(askUntilAnswered(open.id, change.read(open.mark)));
      return ending;
    } catch (error) {
      crashLog.recordError(error);
      dispatch({ type: CHANGES_ENDED, payload: open.id });
      dispatch(tellSeen(() => tellFailure(t('common.was_error_chat_support'))));
      return undefined;
    }
  };
};

/** Whether it is still to be settled, by the user who has sent it. */
const isOpen = ({ id, begunAt }: OpenChange): AppThunk<boolean> => {
  return (_dispatch, getState) => {
    const open = getState().changes[id];
    return !!open && open.begunAt === begunAt && open.workplace === getWorkplace(getState());
  };
};

const ask = <T>(request: Request<T>): AppThunk<Promise<Outcome<T> | undefined>> => {
  return (dispatch) => dispatch(insist(request) as RequestAction<T>).catch(() => undefined);
};

/** What the marketplace holds of the matter, or why it doesn't say; neither when that can't be read. */
const readMatter = (
  change: AnyChange,
  mark: unknown,
): AppThunk<Promise<{ found?: unknown; error?: ApiError }>> => {
  return async (dispatch) => {
    const outcome = await dispatch(ask(inBackground(change.read(mark) as Request<unknown>)));
    // An outdated answer says how things stood, too.
    const answer = { payload: outcome?.value };
    return { found: didSucceed(outcome) ? getResult(answer) : undefined, error: getFirstError(answer) };
  };
};
