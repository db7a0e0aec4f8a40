import { phoneKey } from '@/store/staff/phoneKey';

/** A browser sends the end of a line as two characters. */
const plain = (value: unknown) =>
  String(value ?? '')
    .replaceAll('\r\n', '\n')
    .trim();

/** Whether the marketplace holds all that was sent, be it in another order or among other things. */
export function holds(held: unknown, sent: unknown): boolean {
  if (typeof sent !== 'object' || sent === null) return plain(held) === plain(sent);
  if (typeof held !== 'object' || held === null) return false;
  if (!Array.isArray(sent)) {
    return Object.entries(sent).every(([name, value]) =>
      holds((held as Record<string, unknown>)[name], value),
    );
  }
  const entries = held as unknown[];
  return entries.length === sent.length && sent.every((one) => entries.some((other) => holds(other, one)));
}

/** For the `isReached` of a record with a phone number: the marketplace keeps that without its blanks. */
export const holdsPhone =
  (phone: string) =>
  (held: object, wish: object, field: string): boolean => {
    const [now, wanted] = [held, wish].map((record) => (record as Record<string, unknown>)[field]);
    return field === phone ? holds(phoneKey(now), phoneKey(wanted)) : holds(now, wanted);
  };
