/** Whether a typed fee is a plain number and reaches the minimum. Without a minimum everything is fine. */
export function isFeeValid(text: string, minimum = 0): boolean {
  if (!minimum) return true;
  const typed = text.trim();
  return /^[-+]?[\d.]*$/.test(typed) && Number(typed) >= minimum;
}
