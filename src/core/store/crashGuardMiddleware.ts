import { crashLog } from '@/core/start/crashLog';
import { toSafeJSON } from '@/core/request/redact';
import type { Step } from '@/core/store/types';

/**
 * Keeps an exception of a reducer or a later step from reaching whoever dispatched. A result that can't be taken in
 * goes on as a failed one.
 */
export const crashGuardMiddleware: Step = () => (next) => (action) => {
  try {
    return next(action);
  } catch (error) {
    const message = (error as Error | undefined)?.message || JSON.stringify(error);
    console.log('***** This is handled Promise rejection ***** ', message);
    crashLog.set('action', toSafeJSON(action));
    crashLog.set('error', message);
    crashLog.recordError(error);
    if (!action?.type?.includes('_FULFILLED')) return error;
    return next({ ...action, type: action.type.replace('FULFILLED', 'REJECTED') });
  }
};
