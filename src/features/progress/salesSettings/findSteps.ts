import type { Percentage } from '@/store/progress/types';

/** Where the fee or the bonuses can go from here, by one per cent: both bounds can be agreed to. */
export const findSteps = (
  value: number,
  { minValue, maxValue }: Omit<Percentage, 'currentValue'>,
): { less?: number; more?: number } => ({
  less: value > minValue ? value - 1 : undefined,
  more: value < maxValue ? value + 1 : undefined,
});
