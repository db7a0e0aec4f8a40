import { useState } from 'react';

import { didSucceed } from '@/core/request/envelope';
import { insist } from '@/core/request/insist';
import type { Outcome, RequestAction } from '@/core/store/types';
import { useAppDispatch } from '@/store/hooks';
import { useServerReturn } from '@/store/net/useServerReturn';
import type { AppThunk } from '@/store/types';

/**
 * Fetches something, however soon after the last time. A failure stays known until the next success or try, which
 * comes by itself when the server can be reached again.
 */
export function useLoading(request: RequestAction | AppThunk<Promise<Outcome | undefined>>) {
  const dispatch = useAppDispatch();
  const [hasFailed, setFailed] = useState(false);

  const load = async () => {
    const outcome = await dispatch(insist(request) as RequestAction).catch(() => undefined);
    setFailed(!didSucceed(outcome));
  };
  const retry = () => {
    setFailed(false);
    void load();
  };
  useServerReturn(() => {
    if (hasFailed) retry();
  });
  return { hasFailed, load, retry };
}
