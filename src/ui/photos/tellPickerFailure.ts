import { tellFailure } from '@/core/request/tellFailure';
import { crashLog } from '@/core/start/crashLog';

/** Says that the camera or the library didn't open: a user who turns back is no failure. */
export function tellPickerFailure(error: unknown): undefined {
  crashLog.recordError(error, 'picker');
  tellFailure();
}
