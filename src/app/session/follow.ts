import type { AppStore } from '@/store/createAppStore';
import type { RootState } from '@/store/types';

type End = () => void;

/**
 * Begins with what is read from the store, and anew whenever that changes. What `begin` returns ends it before. Returns
 * the end of all of it.
 */
export function follow<Facts extends readonly unknown[]>(
  store: AppStore,
  read: (state: RootState) => readonly [...Facts],
  begin: (facts: readonly [...Facts]) => void | End,
): End {
  let known: readonly unknown[] | undefined;
  let end: void | End;
  let isLooking = false;

  const look = () => {
    // What follows may itself change the store: the look that is under way sees that, too.
    if (isLooking) return;
    isLooking = true;
    try {
      for (;;) {
        const facts = read(store.getState());
        if (known && facts.every((fact, index) => Object.is(fact, known![index]))) return;
        known = facts;
        end?.();
        end = begin(facts);
      }
    } finally {
      isLooking = false;
    }
  };
  look();
  const stopLooking = store.subscribe(look);
  return () => {
    stopLooking();
    end?.();
  };
}
