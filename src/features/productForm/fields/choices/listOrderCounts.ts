import type { ProductFieldInfo } from '@/store/products/types';

/** How many a customer may be asked to take at least: from the least to the most that the marketplace allows. */
export function listOrderCounts({ min_value: least, max_value: most }: ProductFieldInfo): number[] {
  const [from, to] = [Number(least) || 0, Number(most) || 0];
  return from && to ? Array.from({ length: Math.max(0, to - from + 1) }, (_, index) => from + index) : [];
}
