import { createWatched } from '@/platform/createWatched';

/** The visible sheets by id. A new map for each change: whoever holds the old one can compare. */
export type VisibleSheets = Readonly<Record<string, boolean>>;

/** How long a sheet takes to leave; what follows on its closing waits for that. */
export const HIDE_DURATION = 300;

/**
 * One map of visible sheets for the whole app. It outlives the screens: a sheet that was left open shows again with
 * the screen that owns it.
 */
export function createVisibility() {
  const visible = createWatched<VisibleSheets>({});
  // Each closing waits on its own: a second one must not leave the first caller waiting for ever.
  const wait = () => new Promise<void>((resolve) => setTimeout(resolve, HIDE_DURATION));

  return {
    getVisible: visible.get,
    subscribe: visible.subscribe,
    show: (id: string) => visible.set({ ...visible.get(), [id]: true }),
    hide(id: string) {
      visible.set({ ...visible.get(), [id]: false });
      return wait();
    },
    hideAll() {
      visible.set({});
      return wait();
    },
    isVisible: (id: string) => visible.get()[id] === true,
  };
}
