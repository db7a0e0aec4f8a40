/** How many pieces a typed text means; 0 when it is no whole number of them. */
export function readQuantity(text: string): number {
  const count = Number(text.trim());
  return Number.isInteger(count) && count > 0 ? count : 0;
}
