import type { ReactNode } from 'react';

import { createWatched } from '@/platform/createWatched';

/** Draws a window; `close` takes it away. */
type DrawWindow = (close: () => void) => ReactNode;

interface OpenWindow {
  id: number;
  draw: DrawWindow;
}

let nextId = 1;
const open = createWatched<readonly OpenWindow[]>([]);

/** Windows that a handler opens and that no screen owns: a menu of actions, the photo cropper. */
export const windows = {
  open(draw: DrawWindow) {
    open.set([...open.get(), { id: nextId++, draw }]);
  },
  close(id: number) {
    open.set(open.get().filter((window) => window.id !== id));
  },
  getOpen: open.get,
  subscribe: open.subscribe,
};
