import { CHANGES_BEGUN, CHANGES_ENDED, CHANGES_LOST, CHANGES_NOTED } from '@/core/store/actionTypes';
import { didSucceed, getFirstError, getResult, type ApiError } from '@/core/request/envelope';
import { insist } from '@/core/request/insist';
import { tellFailure } from '@/core/request/tellFailure';
import { throughRequests } from '@/core/request/throughRequests';
import type { Outcome, RequestAction } from '@/core/store/types';
import { alone } from '@/platform/alone';
import {
  reasonOf,
  type AnyChange,
  type Change,
  type Ending,
  type Request,
} from '@/store/changes/defineChange';
import { awaitLook } from '@/store/changes/lookAgain';
import type { OpenChange } from '@/store/changes/reducer';
import { getOpenChange, idOf, matterOf } from '@/store/changes/selectors';
import { findWatcher } from '@/store/changes/watchers';
import { tellSeen } from '@/store/net/tellSeen';
import type { AppThunk } from '@/store/types';
import { getWorkplace, hasLeft } from '@/store/workplace/selectors';

/*
 * The way of a change:
 *
 * 1. `send` opens it in the store. While it is open, nobody can send it a second time.
 * 2. The marketplace says that it was done or refused: it has ended.
 * 3. When that answer is lost, `lookFor` reads what the marketplace holds until that tells whether it was done.
 * 4. `end` closes it, and the user is told once.
 *
 * `resume` goes on with step 3 when whoever was at it is gone.
 */

/** For so long a server may still be busy with a request that nobody waits for any more. */
const STILL_BUSY = 3000;
/** Between two looks while nothing can be read, at first and at the most. */
const PAUSE = 2000;
const LONGEST_PAUSE = 30_000;

/** What was sent in this run, by id. */
const sentNow = new Map<string, AnyChange>();

/** The changes that wait for their turn to be opened. */
const awaited = new Set<string>();

/** The changes that are being sent or looked for in this run. */
const inHand = new Set<string>();

/** Of all tabs of a browser only one sends a change and looks for it. If that is closed, another one goes on. */
async function hold<T>(id: string, work: () => Promise<T>): Promise<T> {
  inHand.add(id);
  try {
    return await alone(id, work);
  } finally {
    inHand.delete(id);
  }
}

/**
 * Sends a change. One of the same matter that is still open is not sent a second time. Resolves with how it ended, once
 * that is known.
 */
export const send = <Sent, Mark, Found, Note, Result>(
  change: Change<Sent, Mark, Found, Note, Result>,
  sent: Sent,
): AppThunk<Promise<Ending<Result> | undefined>> => {
  return async (dispatch, getState) => {
    const mark = change.mark(sent);
    const about = change.about?.(mark);
    const pressed = getState();
    const id = idOf(pressed, change, about);
    const isTaken = () => !!(getState().changes[id] ?? getOpenChange(getState(), change, about));
    if (isTaken() || awaited.has(id)) return undefined;
    awaited.add(id);
    // Other tabs take up what they see open and nobody has in hand: it is opened by whoever has it in hand already.
    return hold(id, async () => {
      awaited.delete(id);
      // The user may have left for another branch while another tab had it in hand.
      if (isTaken() || hasLeft(pressed, getState())) return undefined;
      sentNow.set(id, change);
      const open: OpenChange = {
        id,
        matter: matterOf(change, about),
        begunAt: Date.now(),
        name: change.name,
        workplace: getWorkplace(getState()),
        mark,
        isKept: Boolean(change.isKept),
      };
      dispatch({ type: CHANGES_BEGUN, payload: open });
      if (change.begin) dispatch(change.begin(mark));
      return dispatch(sendOpen(change, sent, open));
    });
  };
};

const sendOpen = <Sent, Mark, Found, Note, Result>(
  change: Change<Sent, Mark, Found, Note, Result>,
  sent: Sent,
  open: OpenChange,
): AppThunk<Promise<Ending<Result> | undefined>> => {
  return async (dispatch, getState) => {
    const { id } = open;
    const mark = open.mark as Mark;
    const tellEnd = (ending: Ending) => dispatch(end(change, id, ending)) as Ending<Result>;

    if (change.note) {
      const { found, error } = await dispatch(readMatter(change, mark));
      // Whoever logs in next must not send it.
      if (!dispatch(isOpen(open))) return undefined;
      // Nothing has been sent yet.
      if (!found) return tellEnd({ status: 'notDone', ...(error && { reason: error.msg }) });
      dispatch({ type: CHANGES_NOTED, payload: { id, note: change.note(found as Found, mark) } });
    }

    const outcome = await dispatch(ask(change.send(sent)));
    const lose = () => dispatch({ type: CHANGES_LOST, payload: { id, lostAt: Date.now() } });
    // The user has gone elsewhere: the answer isn't for whoever is here now.
    if (!dispatch(isOpen(open))) {
      lose();
      return undefined;
    }
    if (didSucceed(outcome)) {
      // What is being read meanwhile may still tell how things were.
      if (change.isBeingRead?.(getState())) void dispatch(ask(change.read(mark)));
      const result = getResult<Result>({ payload: outcome!.value });
      return tellEnd({ status: 'done', ...(result !== null && { result }) });
    }
    const error = getFirstError({ payload: outcome?.value });
    if (error) return tellEnd({ status: 'refused', error });
    lose();
    return dispatch(lookFor(change, open)) as Promise<Ending<Result> | undefined>;
  };
};

/**
 * Asks what the marketplace holds until it tells. Resolves with nothing when the user has gone elsewhere; whoever comes
 * back to this workplace goes on.
 */
const lookFor = (change: AnyChange, open: OpenChange): AppThunk<Promise<Ending | undefined>> => {
  return async (dispatch, getState) => {
    const { id } = open;
    const start = Date.now();
    for (let time = PAUSE; dispatch(isOpen(open)); time = Math.min(time * 2, LONGEST_PAUSE)) {
      // From before the look: what is done during it may not show in it.
      const lookedAt = Date.now();
      const { found } = await dispatch(readMatter(change, getState().changes[id].mark));
      if (!dispatch(isOpen(open))) break;
      // Another tab may have sent it, and been closed just now: its last word may have come only during the look.
      const { mark, note, lostAt = start } = getState().changes[id];
      // The app was ended before anything was sent.
      const isUnsent = Boolean(change.note) && note === undefined;
      const busyFor = isUnsent ? 0 : STILL_BUSY - Math.abs(lookedAt - lostAt);
      const result = found && !isUnsent && change.find(found, mark, note);
      const isUnread = !found || result === null;
      dispatch({ type: CHANGES_LOST, payload: { id, isUnread } });

      if (result) {
        return dispatch(end(change, id, { status: 'done', ...(result !== true && { result }) }));
      }
      if (!isUnread && busyFor <= 0) return dispatch(end(change, id, { status: 'notDone' }));
      await awaitLook(isUnread ? time : busyFor);
    }
    return undefined;
  };
};

/** Told once: by the screen that shows the matter or, when the user is elsewhere, by the change itself. */
const end = (change: AnyChange, id: string, ending: Ending): AppThunk<Ending> => {
  return (dispatch, getState) => {
    const { mark } = getState().changes[id];
    if (change.after) dispatch(change.after(ending, mark));
    dispatch({ type: CHANGES_ENDED, payload: id });
    const watcher = findWatcher(idOf(getState(), change, change.about?.(mark)));
    if (watcher) watcher.onEnd(ending as Ending<never>);
    else dispatch(change.tell ? change.tell(ending, mark) : tellSeen(() => tellEnding(ending)));
    return ending;
  };
};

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
      if (!change || inHand.has(id) || !dispatch(isOpen(open))) continue;
      void hold(id, () => dispatch(lookFor(change, open)));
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

/** A look that nobody asked for: it fails by itself, without sending the whole app offline. */
const inBackground = <T>(request: Request<T>) =>
  throughRequests(request, (action) => ({ ...action, payload: { ...action.payload!, isBackground: true } }));

/** What the marketplace holds of the matter, or why it doesn't say; neither when that can't be read. */
const readMatter = (
  change: AnyChange,
  mark: unknown,
): AppThunk<Promise<{ found?: unknown; error?: ApiError }>> => {
  return async (dispatch) => {
    const outcome = await dispatch(ask(inBackground(change.read(mark) as Request<unknown>)));
    // An outdated answer says how things stood, too.
    const answer = { payload: outcome?.value };
    return didSucceed(outcome) ? { found: getResult(answer) } : { error: getFirstError(answer) };
  };
};
