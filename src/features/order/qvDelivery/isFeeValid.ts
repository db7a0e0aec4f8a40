import { readSum } from '@/core/texts/readSum';

/** Whether a typed fee is a plain number and reaches the minimum. Without a minimum everything is fine. */
export const isFeeValid = (text: string, minimum = 0): boolean =>
  !minimum || Number(readSum(text)) >= minimum;
