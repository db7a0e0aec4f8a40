import { followPushes } from '@/app/push/followPushes';
import { followChanges } from '@/app/session/followChanges';
import { followTabs } from '@/app/session/followTabs';
import type { AppStore } from '@/store/createAppStore';

/** What goes on behind the screens while a user works. Returns its end. */
export function followStore(store: AppStore) {
  const ends = [followChanges(store), followTabs(store), followPushes(store)];
  return () => ends.forEach((end) => end());
}
