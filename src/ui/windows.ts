import type { ReactNode } from 'react';

/** Draws a window; `close` takes it away. */
export type DrawWindow = (close: () => void) => ReactNode;

interface OpenWindow {
  id: number;
  draw: DrawWindow;
}

let nextId = 1;
let open: readonly OpenWindow[] = [];
const listeners = new Set<() => void>();

function change(next: readonly OpenWindow[]) {
  open = next;
  listeners.forEach((listener) => listener());
}

/** Windows that a handler opens and that no screen owns: a menu of actions, the photo cropper. */
export const windows = {
  open(draw: DrawWindow) {
    change([...open, { id: nextId++, draw }]);
  },
  close(id: number) {
    change(open.filter((window) => window.id !== id));
  },
  getOpen: () => open,
  subscribe(listener: () => void) {
    listeners.add(listener);
    return () => {
      listeners.delete(listener);
    };
  },
};
