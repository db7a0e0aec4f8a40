import { serverClock } from '@/platform/http/serverClock';

const MINUTE = 60;
const HOUR = 60 * MINUTE;
const DAY = 24 * HOUR;

const wallClock = (timestamp: number, offset: number) => timestamp + offset * MINUTE;

/** The number of the calendar day that the clock at the offset shows; the next day has the next number. */
export const dayAt = (timestamp: number, offset: number): number =>
  Math.floor(wallClock(timestamp, offset) / DAY);

/** The hour, 0 to 23, that the clock at the offset shows. */
export const hourAt = (timestamp: number, offset: number): number =>
  Math.floor(wallClock(timestamp, offset) / HOUR) - dayAt(timestamp, offset) * 24;

/** Whole calendar days from today to a moment, both seen at the offset. */
export const daysUntil = (timestamp: number, offset: number): number =>
  dayAt(timestamp, offset) - dayAt(serverClock.now() / 1000, offset);
