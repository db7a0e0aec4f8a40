/** So few orders that the shop is warned. */
const LOW = 2;

/**
 * Whether the shop is to see how many orders it may still take today. Only a fall to a threshold is news, and only a
 * rise above it ends it.
 */
export function isLimitNews(before: number, limit: number, wasShown: boolean): boolean {
  if ((before > LOW && limit <= LOW) || (before > 0 && limit === 0)) return true;
  return limit > LOW && before <= LOW ? false : wasShown;
}
