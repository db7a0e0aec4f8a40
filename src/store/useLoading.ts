import { useState } from 'react';

import { didSucceed } from '@/core/request/envelope';
import { insist } from '@/core/request/insist';
import type { Outcome, RequestAction } from '@/core/store/types';
import { useAppDispatch } from '@/store/hooks';
import type { AppThunk } from '@/store/types';

/** Fetches something, however soon after the last time. A failure stays known until the next success or try. */
export function useLoading(request: RequestAction | AppThunk<Promise<Outcome | undefined>>) {
  const dispatch = useAppDispatch();
  const [hasFailed, setFailed] = useState(false);

  const load = async () => {
    const outcome = await dispatch(insist(request) as RequestAction).catch(() => undefined);
    setFailed(!didSucceed(outcome));
  };
  return {
    hasFailed,
    load,
    retry() {
      setFailed(false);
      void load();
    },
  };
}
