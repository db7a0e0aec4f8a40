import { didSucceed, isAnswered } from '@/core/request/envelope';
import type { Outcome, RequestAction } from '@/core/store/types';
import type { Request } from '@/store/changes/defineChange';
import type { AppThunk } from '@/store/types';

/** For reading a matter: when the marketplace refuses to show it, that is an answer, too. Nothing is there. */
export const orNothing =
  <T extends object>(request: Request<T>): AppThunk<Promise<Outcome<Partial<T>> | undefined>> =>
  async (dispatch) => {
    const outcome = await dispatch(request as RequestAction<T>);
    if (!outcome?.value || didSucceed(outcome) || !isAnswered(outcome)) return outcome;
    return {
      ...outcome,
      value: { ...outcome.value, data: { ...outcome.value.data, status: 1, result: {} } },
    };
  };
