import {
  createReducer,
  createStateUpdaterAndRename,
  updateMultipleFulfilled,
} from '@/core/store/reducerToolkit';
import { SESSION_TYPES, type Flag } from '@/store/sessionTypes';

export interface UpdaterState {
  /** A newer version of the app exists. */
  hasNew: Flag;
  actual: string;
  /** This version may no longer be used. */
  showDeprecatedVersionModal?: Flag;
}

export const updater = createReducer<UpdaterState>(
  { hasNew: false, actual: '' },
  updateMultipleFulfilled(
    SESSION_TYPES,
    createStateUpdaterAndRename<UpdaterState>({
      has_new_version: 'hasNew',
      actual_version: 'actual',
      is_deprecated_version: 'showDeprecatedVersionModal',
    }),
  ),
);
