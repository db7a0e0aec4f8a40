import { isDeepEqual } from '@/core/store/isDeepEqual';

type Fields = Record<string, unknown>;

const isRecord = (value: unknown): value is Fields =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** The addresses of picked files are each tab's own, and end with it. */
export const withoutAddresses = (text = '') => text.replace(/blob:[^"\\]*/g, '');

/** As it is once it was kept, and the same in every tab: without fields that hold nothing. */
const asKept = (value: unknown): unknown => JSON.parse(withoutAddresses(JSON.stringify(value ?? null)));

/**
 * Puts onto one copy of a value what was changed in another one since both were the same, field by field. What is gone
 * there stays here if it was changed here meanwhile.
 */
export function takeChanges<T>(mine: T, before: unknown, theirs: unknown): T {
  if (isDeepEqual(before, theirs) || isDeepEqual(mine, theirs)) return mine;
  if (!isRecord(mine) || !isRecord(theirs)) return theirs as T;
  const was = isRecord(before) ? before : {};
  const next: Fields = { ...mine };
  for (const name of Object.keys({ ...was, ...theirs })) {
    // Untouched there: it stays as it is here, also when it is gone.
    if (isDeepEqual(was[name], theirs[name])) continue;
    if (Object.hasOwn(theirs, name)) next[name] = takeChanges(mine[name], was[name], theirs[name]);
    else if (isDeepEqual(asKept(mine[name]), asKept(was[name]))) delete next[name];
  }
  return next as T;
}
