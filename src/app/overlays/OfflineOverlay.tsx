import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Keyboard } from 'react-native';

import { OfflineView } from '@/app/overlays/OfflineView';
import { STATUS } from '@/core/request/netStatus';
import type { RetryDescription } from '@/core/store/types';
import { timers } from '@/core/time/timers';
import * as sessionActions from '@/store/auth/sessionActions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { getNetAction, getNetStatus } from '@/store/net/selectors';
import * as codeActions from '@/store/smsConfirmation/codeActions';
import { updater } from '@/store/updater/selectors';

const RETRY_TIMER = 'offlineRetry';
const RETRY_PERIOD = 15_000;

/** The requests that may be repeated. Each takes the arguments that it was first called with. */
const repeatable = {
  check: sessionActions.check,
  login: sessionActions.login,
  requestCode: codeActions.send,
} as Record<RetryDescription['action'], (...params: unknown[]) => never>;

/** Covers the app while the server is out of reach, and repeats the request that failed. */
export function OfflineOverlay() {
  const dispatch = useAppDispatch();
  const isOffline = useAppSelector(getNetStatus) === STATUS.OFFLINE;
  const isDeprecated = useAppSelector((state) => Boolean(updater(state).showDeprecatedVersionModal));
  const failed = useAppSelector(getNetAction);
  const [isFetching, setIsFetching] = useState(false);
  const [attempts, setAttempts] = useState(0);
  const isRunning = useRef(false);

  const fetch = async () => {
    const action = failed.params && Object.hasOwn(repeatable, failed.action) && repeatable[failed.action];
    if (!action || isRunning.current) return;
    isRunning.current = true;
    setIsFetching(true);
    setAttempts((count) => count + 1);
    try {
      await dispatch(action(...failed.params));
    } catch {
      // Still out of reach: the page stays.
    }
    isRunning.current = false;
    setIsFetching(false);
  };
  const fetchAgain = useEffectEvent(fetch);

  useEffect(() => {
    if (isOffline) Keyboard.dismiss();
  }, [isOffline]);

  // Each attempt, also one by hand, puts the next automatic one off by a whole period.
  useEffect(() => {
    if (!isOffline) return;
    timers.startInterval(RETRY_TIMER, RETRY_PERIOD, () => fetchAgain());
    return () => timers.clear(RETRY_TIMER);
  }, [isOffline, attempts]);

  // The update page needs no server, and nothing may cover it.
  return isOffline && !isDeprecated ? <OfflineView isFetching={isFetching} fetch={fetch} /> : null;
}
