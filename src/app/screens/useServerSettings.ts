import { useCallback, useEffect, useRef, useState } from 'react';

import { useForegroundCheck } from '@/core/start/useForegroundCheck';
import { timers } from '@/core/time/timers';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { getAPIConfig, isAPIConfigFetching, isAPIConfigReady } from '@/store/setting/selectors';
import * as sessionAhead from '@/store/auth/sessionAhead';
import * as settingActions from '@/store/setting/settingActions';
import type { AppThunk } from '@/store/types';

const RETRY_TIMER = 'loadingSettings';
const RETRY_PERIOD = 15_000;

const fetchSettings =
  ({ hasToBeNew = false }): AppThunk =>
  (dispatch, getState) => {
    const state = getState();
    const isThere = isAPIConfigReady(state) && !hasToBeNew;
    if (!isThere && !isAPIConfigFetching(state)) dispatch(settingActions.fetchInfo());
  };

/**
 * Asks for the server's settings, and again while they are missing: the rest of the start waits for them. Tells whether
 * they are in.
 */
export function useServerSettings(): boolean {
  const dispatch = useAppDispatch();
  const isReady = useAppSelector(isAPIConfigReady);
  const host = useAppSelector((state) => getAPIConfig(state).HOST);
  // The first settings are asked for before anything is drawn; a later visit has to have its own.
  const [hasAsked, setAsked] = useState(sessionAhead.isUntaken);
  const hasToBeNew = useRef(!hasAsked);

  useForegroundCheck(
    useCallback(() => {
      dispatch(fetchSettings({ hasToBeNew: hasToBeNew.current }));
      hasToBeNew.current = false;
      setAsked(true);
    }, [dispatch]),
  );

  // The developer's page may have named another host.
  const askedHost = useRef(host);
  useEffect(() => {
    if (host === askedHost.current) return;
    askedHost.current = host;
    if (!isReady) dispatch(settingActions.fetchInfo());
  }, [dispatch, host, isReady]);

  useEffect(() => {
    if (isReady) return;
    timers.startInterval(RETRY_TIMER, RETRY_PERIOD, () => dispatch(settingActions.fetchInfo()));
    return () => timers.clear(RETRY_TIMER);
  }, [dispatch, isReady]);

  return isReady && hasAsked;
}
