import { crashLog } from '@/core/start/crashLog';
import { wrapGlobalErrorHandler } from '@/platform/errorHandler';

const PREFIX = 'RN Fatal: ';

function recordUncaughtError(error: unknown) {
  const value = error || 'Unknown';
  if (value instanceof Error) crashLog.set('stack', value.stack);
  crashLog.recordError(new Error(PREFIX + (value instanceof Error ? value.message : String(value))), '0');
}

/** Records every error that nobody caught before the system deals with it. */
export const reportUncaughtErrors = () => wrapGlobalErrorHandler((error) => recordUncaughtError(error));
