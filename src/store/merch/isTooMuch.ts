import type { MerchItem } from '@/store/merch/types';

/** Whether more of an item is wanted than there is. */
export const isTooMuch = ({ availableCount = Infinity }: MerchItem, quantity: string) =>
  Number(quantity) > availableCount;
