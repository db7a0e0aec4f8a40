import { didSucceed } from '@/core/request/envelope';
import { insist } from '@/core/request/insist';
import type { Outcome, RequestAction } from '@/core/store/types';
import type { AppThunk, RootState } from '@/store/types';

interface Reading {
  isUnderWay: (state: RootState) => boolean;
  /** Its kind of request says what it is `about`, so that only the last one counts. */
  request: () => RequestAction | AppThunk<Promise<Outcome | undefined>>;
}

/**
 * Sends a change of something that is also read as a whole. What is being read meanwhile may still tell how things were
 * before the change: it is asked for anew.
 *
 *     export const chooseCard = () => sendChange(chosenCard({ … }), { isUnderWay: isFetching, request: fetch });
 */
export const sendChange =
  <T>(
    change: RequestAction<T>,
    { isUnderWay, request }: Reading,
  ): AppThunk<Promise<Outcome<T> | undefined>> =>
  async (dispatch, getState) => {
    const outcome = await dispatch(change);
    if (didSucceed(outcome) && isUnderWay(getState())) {
      void dispatch(insist(request()) as RequestAction).catch(() => undefined);
    }
    return outcome;
  };
