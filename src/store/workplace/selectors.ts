import { getAuthID } from '@/store/auth/selectors';
import type { RootState } from '@/store/types';

/** Whose work something is: that of a user in a branch. Nobody else on this phone ever sees it. */
export const getWorkplace = (state: RootState): string => `${getAuthID(state)}/${state.workplace}`;

/** Whether the user is elsewhere by now. A branch that has only become known is no other one. */
export const hasLeft = (before: RootState, now: RootState): boolean =>
  before.auth.id !== now.auth.id || (before.workplace !== 0 && before.workplace !== now.workplace);
