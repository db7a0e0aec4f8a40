import { dayjs } from '@/core/time/dayjs';

/** A moment as the server writes it: unix seconds, also as text, or a written date. Nothing for anything else. */
export function formatServerDate(value: number | string, pattern: string): string {
  const date = /^\d+$/.test(String(value)) ? dayjs.unix(Number(value)) : dayjs(value);
  return date.isValid() ? date.format(pattern) : '';
}
