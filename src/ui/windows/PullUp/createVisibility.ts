import { createWatched } from '@/platform/createWatched';

/** The visible sheets by id. A new map for each change: whoever holds the old one can compare. */
export type VisibleSheets = Readonly<Record<string, boolean>>;

/** How long a sheet takes to leave; what follows on its closing waits for that. */
export const HIDE_DURATION = 300;

/**
 * One map of visible sheets for the whole app. A sheet belongs to the screen that has shown it: another screen with a
 * sheet of the same id doesn't see it as visible. What lies outside of all screens shows and hides for each of them.
 */
export function createVisibility() {
  const visible = createWatched<VisibleSheets>({});
  const owners = new Map<string, string | undefined>();
  /** How often each sheet was opened. */
  const openings = new Map<string, number>();
  // Each closing waits on its own: a second one must not leave the first caller waiting for ever.
  const wait = () => new Promise<void>((resolve) => setTimeout(resolve, HIDE_DURATION));

  const isOf = (id: string, screen?: string) => {
    const owner = owners.get(id);
    return !owner || !screen || owner === screen;
  };
  return {
    getVisible: visible.get,
    subscribe: visible.subscribe,
    show(id: string, screen?: string) {
      if (!visible.get()[id]) openings.set(id, (openings.get(id) ?? 0) + 1);
      owners.set(id, screen);
      visible.set({ ...visible.get(), [id]: true });
    },
    hide(id: string, screen?: string) {
      if (isOf(id, screen)) visible.set({ ...visible.get(), [id]: false });
      return wait();
    },
    hideAll(screen?: string) {
      visible.set(Object.fromEntries(Object.entries(visible.get()).filter(([id]) => !isOf(id, screen))));
      return wait();
    },
    /** Tells one opening of a sheet from the next, which may be about something else. */
    openingOf: (id: string) => openings.get(id),
    isVisible: (id: string, screen?: string) => visible.get()[id] === true && isOf(id, screen),
  };
}
