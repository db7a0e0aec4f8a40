import { useCallback, useContext } from 'react';

import type { Outcome, RequestAction } from '@/core/store/types';
import { useAppDispatch } from '@/store/hooks';
import type { AppThunk } from '@/store/types';

import { OpenOrder } from './OpenOrder';

type Request<T> = RequestAction<T> | AppThunk<Promise<Outcome<T> | undefined>>;

/**
 * Sends a request whose answer something follows on: a sheet closes, the next one opens. It resolves with the answer,
 * also with a refusal (`didSucceed` tells them apart), and with nothing when there is nothing to go on from: the
 * request was lost or dropped as a repeat, or the user has left the order meanwhile.
 *
 *     const answer = await send(bid(orderUID, price));
 *     if (answer) pullUp.hide(UID);
 */
export function useOrderRequest() {
  const dispatch = useAppDispatch();
  const isOpen = useContext(OpenOrder);
  return useCallback(
    async <T>(request: Request<T>): Promise<Outcome<T> | undefined> => {
      try {
        const outcome = await dispatch(request as RequestAction<T>);
        return outcome?.value && isOpen() ? outcome : undefined;
      } catch {
        // The app covers itself while the server is out of reach.
        return undefined;
      }
    },
    [dispatch, isOpen],
  );
}
