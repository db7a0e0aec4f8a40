import { didSucceed, getResult } from '@/core/request/envelope';
import { inBackground } from '@/core/request/inBackground';
import { insist } from '@/core/request/insist';
import type { Outcome, RequestAction } from '@/core/store/types';
import type { AppThunk } from '@/store/types';

type Request<T> = RequestAction<T> | AppThunk<Promise<Outcome<T> | undefined>>;

/**
 * Sends something that is answered with how things are then. Where the marketplace says no more than yes, they are read:
 *
 *     export const remove = (id: number) => withNews(removal({ … }), fetchAll());
 */
export const withNews =
  <T>(request: Request<T>, look: Request<unknown>): AppThunk<Promise<Outcome<T> | undefined>> =>
  async (dispatch) => {
    const outcome = await dispatch(request as RequestAction<T>);
    const isUntold = didSucceed(outcome) && getResult({ payload: outcome?.value }) === null;
    if (isUntold) await dispatch(insist(inBackground(look)) as RequestAction).catch(() => undefined);
    return outcome;
  };
