import { isPart } from '@/core/answers/readers';
import { isDeepEqual } from '@/core/store/isDeepEqual';

/** What a part may say of a record: null stands for nothing. */
export type Told<T> = { [K in keyof T]?: T[K] | null };

type Fields = Record<string, unknown>;

/** The held record with what a part names. */
function change(held: Fields, told: Fields, none: Fields): Fields {
  const changed = { ...held };
  for (const name of Object.keys(told)) {
    const value = told[name];
    if (value !== null)
      changed[name] = isRecord(value) && isPart(value) ? over(held[name], value, none[name]) : value;
    else if (none[name] !== undefined) changed[name] = none[name];
    else delete changed[name];
  }
  return changed;
}

const isRecord = (value: unknown): value is Fields => typeof value === 'object' && value !== null;

const over = (held: unknown, told: Fields, none: unknown) =>
  change(isRecord(held) ? held : {}, told, isRecord(none) ? none : {});

/**
 * Lays an answer over what is held of the same record. A whole one takes its place; a part changes what it names, also to
 * nothing, for which `none` may have values. Whatever did not change is the very same object as before, and so is the
 * record when nothing did: what is drawn from it stays as it is.
 */
export function lay<T extends object>(held: T | undefined, answer: T | Told<T>, none?: Partial<T>): T {
  const newer = (isPart(answer) ? over(held, answer as Fields, none) : answer) as T;
  if (!held) return newer;
  if (isDeepEqual(held, newer)) return held;
  const before = held as Fields;
  const kept = { ...newer } as Fields;
  for (const key of Object.keys(kept)) {
    if (isDeepEqual(before[key], kept[key])) kept[key] = before[key];
  }
  return kept as T;
}

/** Lays whole entries over a map; the map itself when that changes nothing. */
export function layEntries<T extends object>(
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
