/**
 * Whether two plain values (records, lists, texts, numbers) are equal field by field. Lists of a thousand records are
 * compared whenever they are read anew: what is the same at first sight is passed by without a call.
 */
export function isDeepEqual(a: unknown, b: unknown): boolean {
  if (Object.is(a, b)) return true;
  if (typeof a !== 'object' || typeof b !== 'object' || !a || !b || Array.isArray(a) !== Array.isArray(b)) {
    return false;
  }
  const left = a as Record<string, unknown>;
  const right = b as Record<string, unknown>;
  let count = 0;
  for (const key in left) {
    count += 1;
    const value = left[key];
    const other = right[key];
    if (value === other ? value === undefined && !Object.hasOwn(right, key) : !isDeepEqual(value, other)) {
      return false;
    }
  }
  return count === Object.keys(right).length;
}
