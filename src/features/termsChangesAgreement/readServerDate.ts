import { dayjs, type Dayjs } from '@/core/time/dayjs';

/** A moment as the server writes it: unix seconds, also as text, or a written date. */
export const readServerDate = (value: number | string): Dayjs =>
  /^\d+$/.test(String(value)) ? dayjs.unix(Number(value)) : dayjs(value);
