import { isAuthLoggedIn } from '@/store/auth/selectors';
import type { AppThunk } from '@/store/types';

type Send = AppThunk<Promise<unknown>>;

let underWay: Promise<unknown> | undefined;
let waiting: Send | undefined;

/**
 * Sends a login, a registration or a session check when no other one is under way: a late refusal would wipe the
 * session that another one has just opened. Of those that wait only the newest goes on, and only while nobody is
 * logged in.
 */
export const inTurn =
  (send: Send): Send =>
  async (dispatch, getState) => {
    if (!underWay) {
      underWay = dispatch(send).finally(() => (underWay = undefined));
      return underWay;
    }
    const isWaited = Boolean(waiting);
    waiting = send;
    if (isWaited) return undefined;

    await underWay;
    const newest = waiting;
    waiting = undefined;
    return isAuthLoggedIn(getState()) ? undefined : dispatch(inTurn(newest));
  };
