import { useCallback, useContext, useRef } from 'react';

import { didSucceed, getFirstError } from '@/core/request/envelope';
import { insist } from '@/core/request/insist';
import { STATUS } from '@/core/request/netStatus';
import type { Outcome, RequestAction } from '@/core/store/types';
import { useAppDispatch } from '@/store/hooks';
import { getNetStatus } from '@/store/net/selectors';
import { WRONG_CDEK_KEY } from '@/store/ordersNew/orderConstants';
import type { AppThunk } from '@/store/types';
import { tellFailure } from '@/ui/tellFailure';
import { tellRefusal } from '@/ui/tellRefusal';

import { OpenOrder } from './OpenOrder';

type Request<T> = RequestAction<T> | AppThunk<Promise<Outcome<T> | undefined>>;

interface Options {
  /** The caller shows by itself what went wrong, as long as the order is on screen. */
  isQuiet?: boolean;
}

/** The screen of the order tells what to do about it. */
const isExplained = ({ value }: Outcome) =>
  Number(getFirstError({ payload: value })?.code) === WRONG_CDEK_KEY;

/** The app covers itself while the server is out of reach. */
const isCovered: AppThunk<boolean> = (_dispatch, getState) => getNetStatus(getState()) === STATUS.OFFLINE;

/**
 * Sends a request whose answer something follows on: a sheet closes, the next one opens. A refusal is told. It resolves
 * with the answer, also with a refusal (`didSucceed` tells them apart), and with nothing when there is nothing to go on
 * from: the request was lost or dropped as a repeat, or the user has left the order meanwhile.
 *
 *     const answer = await send(bid(orderUID, price));
 *     if (answer) pullUp.hide(UID);
 */
export function useOrderRequest({ isQuiet }: Options = {}) {
  const dispatch = useAppDispatch();
  const isOpen = useContext(OpenOrder);
  const hasFailed = useRef(false);
  const isSentAgain = useRef(false);
  return useCallback(
    async <T>(request: Request<T>): Promise<Outcome<T> | undefined> => {
      const isToldHere = () => !isQuiet || !isOpen();
      if (isSentAgain.current) return undefined;
      // Whoever presses again after a failure means it, however soon.
      isSentAgain.current = hasFailed.current;
      const sent = hasFailed.current ? insist(request) : request;
      try {
        const outcome = await dispatch(sent as RequestAction<T>);
        if (!outcome) return undefined;
        hasFailed.current = !didSucceed(outcome);
        if (isToldHere() && !isExplained(outcome)) tellRefusal(outcome);
        return outcome.value && isOpen() ? outcome : undefined;
      } catch {
        hasFailed.current = true;
        if (isToldHere() && !dispatch(isCovered)) tellFailure();
        return undefined;
      } finally {
        isSentAgain.current = false;
      }
    },
    [dispatch, isOpen, isQuiet],
  );
}
