/** Nothing was typed or chosen there, in a list in any of its rows. */
export function isEmptyValue(value: unknown): boolean {
  if (Array.isArray(value)) return value.every(isEmptyValue);
  if (typeof value !== 'object' || value === null) return !value;
  const { val, name, quantity } = value as Record<string, unknown>;
  return !val && !name && !quantity;
}
