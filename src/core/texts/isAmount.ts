import { readSum } from '@/core/texts/readSum';

/** Whether a typed text asks for money at all: a plain sum above zero. */
export const isAmount = (text: string): boolean => Number(readSum(text)) > 0;
