import { createReducer, on } from '@/core/store/reducerToolkit';
import { ofPhone } from '@/core/store/slice';
import { SESSIONS } from '@/store/sessionRequests';

export interface UpdaterState {
  /** A newer version of the app exists. */
  hasNew: boolean;
  actual: string;
  /** This version may no longer be used. */
  showDeprecatedVersionModal?: boolean;
}

const reducer = createReducer<UpdaterState>(
  { hasNew: false, actual: '' },
  on(SESSIONS, (state, { has_new_version, actual_version, is_deprecated_version }) => ({
    hasNew: has_new_version ?? state.hasNew,
    actual: actual_version ?? state.actual,
    showDeprecatedVersionModal: is_deprecated_version ?? state.showDeprecatedVersionModal,
  })),
);

export const updater = ofPhone(reducer);
