import { MODERATION_STATUS, PRODUCT_TYPE } from '@/store/products/productConstants';
import { isSoldOut } from '@/store/products/isSoldOut';
import type { ShownProduct } from '@/store/products/types';

/** As many products as a shop may star. */
const STARS = 18;

/** A product without a price can't be shown to customers, nor hidden from them; nor can one that is sold out. */
export const canChangeVisibility = (product: ShownProduct): boolean =>
  Number(product.cost) !== 0 && !isSoldOut(product);

/** What customers pay; with a discount also what it was before, and by how much it is less. */
export function describePrice({ cost, final_cost: finalCost, discount }: ShownProduct) {
  return discount ? { price: finalCost, oldPrice: cost, discount: `-${discount}%` } : { price: cost };
}

/** Whether the product may stand among the shop's best, shown or not. */
export const canBeAmongBest = ({ product_type: type, approved }: ShownProduct): boolean =>
  type === PRODUCT_TYPE.DEFAULT && approved === MODERATION_STATUS.APPROVED;

export const countStarsLeft = (starred: number): number => Math.max(0, STARS - starred);

/** A star can always be taken away, and given as long as there are some left. */
export const canChangeStar = (starsLeft: number, isStarred: boolean): boolean => isStarred || starsLeft > 0;
