import type { DayChange } from '@/store/progress/types';

/** The change against the day before with its sign, where it is known; no change at all counts as a plus. */
export const showChange = ({ isPositive, value }: DayChange): string | undefined =>
  value && `${isPositive || Number(value) === 0 ? '+' : '-'}${value}`;
