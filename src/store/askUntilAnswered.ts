import { isAnswered } from '@/core/request/envelope';
import { inBackground } from '@/core/request/inBackground';
import { insist } from '@/core/request/insist';
import type { Outcome, RequestAction } from '@/core/store/types';
import { awaitLook } from '@/store/changes/lookAgain';
import type { AppThunk } from '@/store/types';
import { hasLeft } from '@/store/workplace/selectors';

/** Between two tries, at first and at the most. */
const PAUSE = 2000;
const LONGEST_PAUSE = 60_000;

/** The latest question about each matter. */
const latest = new Map<string, object>();

/**
 * Reads what the marketplace has told news of. Nobody would ask for it again, so a lost answer is asked for until it
 * comes, unless there are newer news of the same matter or the user has left. Resolves with nothing then.
 */
export const askUntilAnswered =
  <T>(
    about: string,
    request: RequestAction<T> | AppThunk<Promise<Outcome<T> | undefined>>,
  ): AppThunk<Promise<Outcome<T> | undefined>> =>
  async (dispatch, getState) => {
    const began = getState();
    const question = {};
    latest.set(about, question);
    const isWanted = () => latest.get(about) === question && !hasLeft(began, getState());
    for (let pause = PAUSE; isWanted(); pause = Math.min(pause * 2, LONGEST_PAUSE)) {
      const asked = insist(inBackground(request)) as RequestAction<T>;
      const outcome = await dispatch(asked).catch(() => undefined);
      // Whoever has asked since may get no answer.
      if (!outcome?.isOutdated && isAnswered(outcome)) {
        if (latest.get(about) === question) latest.delete(about);
        return outcome;
      }
      await awaitLook(pause);
    }
    return undefined;
  };
