import { isPlainSum } from '@/core/texts/readSum';

/** Whether a text says how many of a product there are. None at all is a stock, and so is nothing: made to order. */
export const isStockCount = (text: string): boolean => Number(text) >= 0 && isPlainSum(text);
