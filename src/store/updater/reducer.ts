import { createReducer, on } from '@/core/store/reducerToolkit';
import { SESSIONS } from '@/store/sessionRequests';

export interface UpdaterState {
  /** A newer version of the app exists. */
  hasNew: boolean;
  actual: string;
  /** This version may no longer be used. */
  showDeprecatedVersionModal?: boolean;
}

export const updater = createReducer<UpdaterState>(
  { hasNew: false, actual: '' },
  on(SESSIONS, (state, { has_new_version, actual_version, is_deprecated_version }) => ({
    hasNew: has_new_version ?? state.hasNew,
    actual: actual_version ?? state.actual,
    showDeprecatedVersionModal: is_deprecated_version ?? state.showDeprecatedVersionModal,
  })),
);
