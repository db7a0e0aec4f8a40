import { dayjs } from '@/core/time/dayjs';

/** A date of the marketplace, in seconds or as a text such as 2026-05-31; nothing when there is none. */
export function formatServerDate(value: string | undefined, pattern: string): string {
  const date = value && /^\d+$/.test(value) ? dayjs.unix(Number(value)) : dayjs(value ?? NaN);
  return date.isValid() ? date.format(pattern) : '';
}
