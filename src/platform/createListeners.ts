/** Whoever wants to hear of something. */
export function createListeners<T = void>() {
  const listeners = new Set<(news: T) => void>();
  return {
    tell: (news: T) => listeners.forEach((listener) => listener(news)),
    /** Returns the way to stop listening. */
    subscribe(listener: (news: T) => void) {
      // A function of its own for each subscription, so that ending one leaves another of the same listener alone.
      const own = (news: T) => listener(news);
      listeners.add(own);
      return () => {
        listeners.delete(own);
      };
    },
  };
}
