import { follow } from '@/app/session/follow';
import { isAuthLoggedIn } from '@/store/auth/selectors';
import { resume } from '@/store/changes/changeActions';
import { KEPT_CHANGES } from '@/store/changes/keptChanges';
import type { AppStore } from '@/store/createAppStore';
import { getWorkplace } from '@/store/workplace/selectors';

/** Finds out what became of the changes that were on their way when the app or another tab was ended, or the user left. */
export const followChanges = (store: AppStore) =>
  follow(
    store,
    (state) => [isAuthLoggedIn(state), getWorkplace(state), state.changes],
    ([isLoggedIn]) => {
      if (isLoggedIn) store.dispatch(resume(KEPT_CHANGES));
    },
  );
