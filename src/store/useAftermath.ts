import { useEffect, useEffectEvent, useState } from 'react';

import { isAnswered } from '@/core/request/envelope';
import type { Outcome, RequestAction } from '@/core/store/types';
import type { AppThunk } from '@/store/types';
import { useLoading } from '@/store/useLoading';

/**
 * What became of a request whose answer was lost or can't be read: the server may have done what it asked for, and must
 * not do it twice. `follow` takes the answer; where that tells nothing, it reads what the server holds now, and calls
 * back with it. The screen sends nothing while `isUnsure`.
 *
 *     const aftermath = useAftermath(fetchOrders(), ({ orders }) => (orders.some(isNew) ? leave() : tellFailure()));
 *     aftermath.follow(await send(order));
 */
export function useAftermath<T>(
  reading: RequestAction<T> | AppThunk<Promise<Outcome<T> | undefined>>,
  onFound: (answer: T) => void,
) {
  const [lost, setLost] = useState(0);
  const { isLoading, hasFailed, answer, retry } = useLoading(reading, { when: lost > 0, about: lost });
  const tell = useEffectEvent(onFound);
  useEffect(() => {
    if (answer) tell(answer);
  }, [answer]);
  return {
    follow: (outcome: Outcome | undefined) => {
      if (!isAnswered(outcome)) setLost((count) => count + 1);
    },
    isLoading: lost > 0 && isLoading,
    hasFailed: lost > 0 && hasFailed,
    isUnsure: lost > 0 && (isLoading || hasFailed),
    retry,
  };
}
