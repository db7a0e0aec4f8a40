import { reportUncaughtErrors } from '@/core/start/reportUncaughtErrors';
import { networkLog } from '@/platform/http/networkLog';
import { settings } from '@/platform/settings';
import * as sessionAhead from '@/store/auth/sessionAhead';
import { store } from '@/store/store';

/**
 * What needs no screen: the store begins to restore what outlived the last run, and the first requests go out. Ends once
 * they are answered.
 */
export function beginSession(): Promise<void> {
  reportUncaughtErrors();
  if (settings.showLogger) networkLog.start();
  return store.dispatch(sessionAhead.begin());
}
