const resets: (() => void)[] = [];

/**
 * A record or list that lives as long as the server and can be put back to how it started.
 * It stays the same object, so importers may hold on to it.
 */
export function keep<T extends object>(create: () => T): T {
  const kept = create();
  resets.push(() => {
    if (Array.isArray(kept)) kept.length = 0;
    for (const key of Object.keys(kept)) delete (kept as Record<string, unknown>)[key];
    Object.assign(kept, create());
  });
  return kept;
}

export const resetState = () => resets.forEach((reset) => reset());
