import { twoDigits } from '@/core/time/time';

const SECOND = 1000;
export const MINUTE = 60 * SECOND;

const split = (count: number) => `${Math.floor(count / 60)}:${twoDigits(count % 60)}`;

/** Minutes and seconds to the target; both moments in milliseconds. */
export const getFreeWaiting = (now: number, target: number) =>
  split(Math.max(0, Math.trunc((target - now) / SECOND)));

interface PaidWaiting {
  start: number;
  /** Waiting longer costs nothing more. */
  max: number;
  perMinute: number;
}

/** Hours and minutes since the start, and what they cost. */
export function getPaidWaiting(now: number, { start, max, perMinute }: PaidWaiting) {
  const minutes = Math.max(0, Math.trunc((Math.min(now, max) - start) / MINUTE));
  return { time: split(minutes), cost: minutes * perMinute };
}
