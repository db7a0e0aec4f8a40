import { useCallback, useRef } from 'react';

import { didSucceed, getFirstError } from '@/core/request/envelope';
import { insist } from '@/core/request/insist';
import { STATUS } from '@/core/request/netStatus';
import { tellFailure } from '@/core/request/tellFailure';
import { throughRequests } from '@/core/request/throughRequests';
import { isDeepEqual } from '@/core/store/isDeepEqual';
import type { Outcome, RequestAction, RequestPayload } from '@/core/store/types';
import { useAppDispatch } from '@/store/hooks';
import { getNetStatus } from '@/store/net/selectors';
import { tellSeen } from '@/store/net/tellSeen';
import type { AppThunk } from '@/store/types';

export type Request<T> = RequestAction<T> | AppThunk<Promise<Outcome<T> | undefined> | undefined>;

interface Options {
  /** The caller shows by itself what went wrong, as long as the user is there. */
  isQuiet?: boolean;
  /** Whether the user is still where the request was sent from. */
  isOpen?: () => boolean;
  /** Somebody else tells of this refusal. */
  isExplained?: (refusal: Outcome) => boolean;
  /** Says in the caller's own words that it didn't happen, and why when that is known. */
  tell?: (reason?: string) => void;
}

/** The app covers itself while the server is out of reach. */
const isCovered: AppThunk<boolean> = (_dispatch, getState) => getNetStatus(getState()) === STATUS.OFFLINE;

const always = () => true;
const never = () => false;

/**
 * Sends what a press asks for. A double tap sends once, whatever else is sent between the taps; a press after a failure
 * sends again however soon, and a failure is told. It resolves with the answer, also with a refusal (`didSucceed` tells
 * them apart), and with nothing when there is nothing to go on from: the request was lost or dropped as a repeat, or the
 * user has left meanwhile.
 *
 *     const send = useRequest();
 *     const answer = await send(bid(orderUID, price));
 *     if (answer) pullUp.hide(UID);
 */
export function useRequest({
  isQuiet,
  isOpen = always,
  isExplained = never,
  tell = tellFailure,
}: Options = {}) {
  const dispatch = useAppDispatch();
  const hasFailed = useRef(false);
  const underWay = useRef<RequestPayload[]>([]);
  return useCallback(
    async <T>(request: Request<T>): Promise<Outcome<T> | undefined> => {
      const isToldHere = () => !isQuiet || !isOpen();
      const sent: RequestPayload[] = [];
      const once = throughRequests(request, (action) => {
        const payload = action.payload!;
        if (underWay.current.some((other) => isDeepEqual(other, payload))) return undefined;
        sent.push(payload);
        underWay.current.push(payload);
        return hasFailed.current ? insist(action) : action;
      });
      try {
        const outcome = await dispatch(once as RequestAction<T>);
        if (!outcome || outcome.isOutdated) return undefined;
        hasFailed.current = !didSucceed(outcome);
        if (hasFailed.current && isToldHere() && !isExplained(outcome)) {
          tell(getFirstError({ payload: outcome.value })?.msg);
        }
        return outcome.value && isOpen() ? outcome : undefined;
      } catch {
        hasFailed.current = true;
        if (dispatch(isCovered) || isToldHere()) dispatch(tellSeen(() => tell()));
        return undefined;
      } finally {
        underWay.current = underWay.current.filter((payload) => !sent.includes(payload));
      }
    },
    [dispatch, isExplained, isOpen, isQuiet, tell],
  );
}
