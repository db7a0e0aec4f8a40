const awaited = new Set<Promise<unknown>>();

/** Changes that were sent and aren't answered yet. */
export const answersAwaited = {
  add<T>(answer: Promise<T>): Promise<T> {
    awaited.add(answer);
    return answer.finally(() => awaited.delete(answer));
  },
  async end(): Promise<void> {
    while (awaited.size > 0) {
      await Promise.allSettled(awaited);
      // Whoever has sent it hears of it first.
      await new Promise((resolve) => setTimeout(resolve));
    }
  },
};
