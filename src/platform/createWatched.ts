import { createListeners } from './createListeners';

/** A value outside the store that components follow: `useSyncExternalStore` takes `subscribe` and `get`. */
export function createWatched<T>(first: T) {
  const { tell, subscribe } = createListeners();
  let value = first;
  return {
    get: () => value,
    set(next: T) {
      value = next;
      tell();
    },
    subscribe,
  };
}
