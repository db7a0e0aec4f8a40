import { spellSums } from './readSum';

/** "1.200" is 1200 to a Spaniard, and 1.2 to the server. */
const THREE_DECIMALS = /^\d+[.,]\d{3}$/;

/** A typed number; none for a text that could mean two, like "1.200". */
export const readNumber = (text: string): number =>
  spellSums(text).length > 0 ? NaN : Number(text.trim().replace(',', '.'));

/** The server's number, written so that nobody takes its decimals for thousands: "1.2" for "1.200". */
export function spellDecimal(text: string): string {
  if (!THREE_DECIMALS.test(text.trim())) return text;
  const number = String(Number(text.replace(',', '.')));
  return spellSums(number).length > 0 ? `${number}0` : number;
}

/** How to write what such a text may mean: "1200" and "1.2" for "1.200". */
export function spellNumbers(text: string): string[] {
  const [whole] = spellSums(text);
  if (!whole) return [];
  return THREE_DECIMALS.test(text.trim()) ? [whole, spellDecimal(text)] : [whole];
}
