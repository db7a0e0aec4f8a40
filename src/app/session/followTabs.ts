import type { AppStore } from '@/store/createAppStore';

/** A phone has no tabs. */
export const followTabs = (_store: AppStore) => () => undefined;
