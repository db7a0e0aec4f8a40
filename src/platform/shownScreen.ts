import { createListeners } from './createListeners';

const changes = createListeners();
let read = (): string | undefined => undefined;

/** The screen that the user sees, by a key of its own: what asks about it closes with it. */
export const shownScreen = {
  get: () => read(),
  subscribe: changes.subscribe,
  /** For the shell, which draws the screens: takes how to find the shown one, and returns how to tell of another. */
  serve(find: typeof read) {
    read = find;
    return changes.tell;
  },
};
