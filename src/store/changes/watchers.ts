import type { Ending } from '@/store/changes/defineChange';

/** A screen that takes how a change ended. */
export interface Watcher {
  isOpen: () => boolean;
  /** It takes the ends of its own presses, and of no others. */
  isForOwn?: boolean;
  onEnd: (ending: Ending<never>) => void;
}

const watchers = new Map<Watcher, string>();

export function watch(id: string, watcher: Watcher) {
  watchers.set(watcher, id);
  return () => void watchers.delete(watcher);
}

/** Whether the user sees the screen. */
export const isWatching = (watcher: Watcher) => watchers.has(watcher) && watcher.isOpen();

/** The screen that the user sees, if one of them shows the matter. */
export const findWatcher = (id: string) =>
  [...watchers].findLast(([one, matter]) => matter === id && !one.isForOwn && one.isOpen())?.[0];
