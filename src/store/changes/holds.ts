/** Whether the marketplace holds all that was sent, be it in another order or among other things. */
export function holds(held: unknown, sent: unknown): boolean {
  if (typeof sent !== 'object' || sent === null) {
    return String(held ?? '').trim() === String(sent ?? '').trim();
  }
  if (typeof held !== 'object' || held === null) return false;
  if (!Array.isArray(sent)) {
    return Object.entries(sent).every(([name, value]) =>
      holds((held as Record<string, unknown>)[name], value),
    );
  }
  const entries = held as unknown[];
  return entries.length === sent.length && sent.every((one) => entries.some((other) => holds(other, one)));
}
