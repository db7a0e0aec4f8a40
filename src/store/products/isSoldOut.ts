import type { ShownProduct } from '@/store/products/types';

/** The count comes as a text or as a number. Without one the product is made to order. */
export const isSoldOut = ({ availability_count: count }: ShownProduct): boolean =>
  String(count ?? '') === '0';
