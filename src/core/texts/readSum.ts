/** Digits, and cents behind a point or a comma: whatever the phone's keyboard has. */
const SUM = /^-?\d*[.,]?\d{0,2}$/;

/**
 * A typed sum as the server reads it. Nothing for a text that could mean two sums, like "1,000": money isn't sent on a
 * guess.
 */
export function readSum(text: string): string | undefined {
  const sum = text.replace(/\s/g, '');
  if (!SUM.test(sum) || !Number(sum.replace(',', '.'))) return undefined;
  return sum.replace(',', '.');
}
