import { isDeepEqual } from '@/core/store/isDeepEqual';

/**
 * A newer copy of a record in which whatever did not change is the very same object as before; the older record
 * itself when nothing did. What is drawn from it stays as it is.
 */
export function keepUnchanged<T extends object>(older: T | undefined, newer: T): T {
  if (!older) return newer;
  if (isDeepEqual(older, newer)) return older;
  const before = older as Record<string, unknown>;
  const kept = { ...newer } as Record<string, unknown>;
  for (const key of Object.keys(kept)) {
    if (isDeepEqual(before[key], kept[key])) kept[key] = before[key];
  }
  return kept as T;
}

/** Lays entries over a map; the map itself when that changes nothing. */
export function mergeEntries<T extends object>(
  state: Record<number, T>,
  entries: Record<number, T> | undefined,
): Record<number, T> {
  let merged = state;
  for (const key in entries) {
    const id = Number(key);
    if (isDeepEqual(state[id], entries[id])) continue;
    if (merged === state) merged = { ...state };
    merged[id] = entries[id];
  }
  return merged;
}
