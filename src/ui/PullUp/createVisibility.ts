/** The visible sheets by id. A new map for each change: whoever holds the old one can compare. */
export type VisibleSheets = Readonly<Record<string, boolean>>;

/** How long a sheet takes to leave; what follows on its closing waits for that. */
export const HIDE_DURATION = 300;

/**
 * One map of visible sheets for the whole app. It outlives the screens: a sheet that was left open shows again with
 * the screen that owns it.
 */
export function createVisibility() {
  let visible: VisibleSheets = {};
  const listeners = new Set<() => void>();

  const change = (next: VisibleSheets) => {
    visible = next;
    listeners.forEach((listener) => listener());
  };
  // Each closing waits on its own: a second one must not leave the first caller waiting for ever.
  const wait = () => new Promise<void>((resolve) => setTimeout(resolve, HIDE_DURATION));

  return {
    getVisible: () => visible,
    subscribe(listener: () => void) {
      listeners.add(listener);
      return () => {
        listeners.delete(listener);
      };
    },
    show: (id: string) => change({ ...visible, [id]: true }),
    hide(id: string) {
      change({ ...visible, [id]: false });
      return wait();
    },
    hideAll() {
      change({});
      return wait();
    },
    isVisible: (id: string) => visible[id] === true,
  };
}
