import { getAuthID } from '@/store/auth/selectors';
import type { RootState } from '@/store/types';

/** Whose work something is: that of a user in a branch. Nobody else on this phone ever sees it. */
export const getWorkplace = (state: RootState): string => `${getAuthID(state)}/${state.workplace}`;
