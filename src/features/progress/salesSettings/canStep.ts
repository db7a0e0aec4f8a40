import type { Percentage } from '@/store/progress/types';

/** Whether the fee or the bonuses may become one per cent less or more: both bounds can be agreed to. */
export const canStep = (
  value: number,
  by: -1 | 1,
  { minValue, maxValue }: Omit<Percentage, 'currentValue'>,
) => (by < 0 ? value > minValue : value < maxValue);
