import { reportUncaughtErrors } from '@/core/start/reportUncaughtErrors';
import { networkLog } from '@/platform/http/networkLog';
import { settings } from '@/platform/settings';
import * as sessionAhead from '@/store/auth/sessionAhead';
import { store } from '@/store/store';

/** What needs no screen: the store begins to restore what outlived the last run, and the first requests go out. */
export function beginSession() {
  reportUncaughtErrors();
  if (settings.showLogger) networkLog.start();
  void store.dispatch(sessionAhead.begin());
}
