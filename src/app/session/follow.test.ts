import type { AppStore } from '@/store/createAppStore';

import { follow } from './follow';

function openStore() {
  const listeners = new Set<() => void>();
  const state = { user: '', count: 0 };
  return {
    getState: () => state,
    subscribe: (listener: () => void) => {
      listeners.add(listener);
      return () => listeners.delete(listener);
    },
    set(next: Partial<typeof state>) {
      Object.assign(state, next);
      listeners.forEach((listener) => listener());
    },
  };
}

test('what follows a user begins and ends with them, also when it changes the store itself', () => {
  const store = openStore();
  const seen: string[] = [];
  const end = follow(
    store as unknown as AppStore,
    (state) => [(state as unknown as ReturnType<typeof store.getState>).user],
    ([user]) => {
      seen.push(`${user || 'nobody'} comes`);
      if (user === 'ana') store.set({ user: 'leo' });
      return () => seen.push(`${user || 'nobody'} goes`);
    },
  );
  store.set({ count: 1 });
  store.set({ user: 'ana' });
  end();
  store.set({ user: 'mia' });
  expect(seen).toEqual(['nobody comes', 'nobody goes', 'ana comes', 'ana goes', 'leo comes', 'leo goes']);
});
