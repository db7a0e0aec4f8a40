import { readSum } from '@/core/texts/readSum';

/** How much cheaper the product is, with two decimals; nothing while price or discount aren't right. */
export function calculateDiscount(price: string, discount: string): string | undefined {
  const [cost, percent] = [Number(readSum(price)), Number(discount)];
  const isRight = cost > 0 && percent > 0 && percent < 100;
  return isRight ? ((cost / 100) * percent).toFixed(2) : undefined;
}
