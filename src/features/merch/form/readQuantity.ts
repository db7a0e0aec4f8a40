import { isPlainSum } from '@/core/texts/readSum';

/** How many pieces a typed text means; 0 when it is no whole number of them, or could be another one: "1.000". */
export function readQuantity(text: string): number {
  const count = Number(text.trim());
  return isPlainSum(text) && Number.isInteger(count) && count > 0 ? count : 0;
}
