/** Digits, and cents behind a point or a comma: whatever the phone's keyboard has. */
const SUM = /^-?\d*[.,]?\d{0,2}$/;

/** Thousands apart, as people write them: "1.200", "1,200.50". */
const GROUPED = /^[1-9]\d{0,2}(?:(?:\.\d{3})+(?:,\d{1,2})?|(?:,\d{3})+(?:\.\d{1,2})?)$/;

/** What looks like thousands, and may as well be a sum with a cent too much. */
const WITH_CENTS = /^(\d{1,3})[.,](\d\d)0$/;

const withoutBlanks = (text: string) => text.replace(/\s/g, '');

/**
 * A typed sum as the server reads it. Nothing for a text that could mean two sums, like "1,000": money isn't sent on a
 * guess.
 */
export function readSum(text: string): string | undefined {
  const sum = withoutBlanks(text);
  if (!SUM.test(sum) || !Number(sum.replace(',', '.'))) return undefined;
  return sum.replace(',', '.');
}

/** Whether a text is, or may become, a sum that can only mean one thing. */
export const isPlainSum = (text: string) => SUM.test(withoutBlanks(text));

/** How to write what such a text may mean, when it isn't plain: "1200" and "1.20" for "1.200". */
export function spellSums(text: string): string[] {
  const sum = withoutBlanks(text);
  if (isPlainSum(sum) || !GROUPED.test(sum)) return [];
  const [, cents = ''] = /[.,](\d{1,2})$/.exec(sum) ?? [];
  const whole = sum.slice(0, cents ? -cents.length - 1 : undefined).replace(/[.,]/g, '');
  const [, units, hundredths] = WITH_CENTS.exec(sum) ?? [];
  return [cents ? `${whole}.${cents}` : whole, ...(units ? [`${units}.${hundredths}`] : [])];
}
