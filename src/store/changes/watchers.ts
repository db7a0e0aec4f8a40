import type { Ending } from '@/store/changes/defineChange';

/** A screen that shows the matter of a change, and takes how it ended. */
export interface Watcher {
  isOpen: () => boolean;
  onEnd: (ending: Ending<never>) => void;
}

const watchers = new Map<string, Watcher[]>();

export function watch(id: string, watcher: Watcher) {
  watchers.set(id, [...(watchers.get(id) ?? []), watcher]);
  return () =>
    void watchers.set(
      id,
      (watchers.get(id) ?? []).filter((other) => other !== watcher),
    );
}

/** The screen that the user sees, if one of them shows the matter. */
export const findWatcher = (id: string) => watchers.get(id)?.findLast((one) => one.isOpen());
