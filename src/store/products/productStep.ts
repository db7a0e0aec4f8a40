import { send } from '@/store/changes/changeActions';
import { defineChange } from '@/store/changes/defineChange';
import { changeProductStatus, readProduct, updateAvailability } from '@/store/products/productActions';
import { newExtractProduct } from '@/store/products/productNormalizer';
import { getProductById } from '@/store/products/selectors';
import type { Id, ProductRecord } from '@/store/products/types';

/** What decides whether customers can buy a product. */
interface Availability {
  isShown: boolean;
  count: number;
}

type Step = { productID: Id } & ({ isShown: boolean } | { count: string });

const readAvailability = ({ status, availability_count: count }: Partial<ProductRecord>): Availability => ({
  isShown: Boolean(status),
  count: Number(count) || 0,
});

/** Changed outside the product's form. */
export const productStep = defineChange({
  name: 'product step',
  about: ({ productID }) => productID,
  read: ({ productID }) => readProduct(productID),
  record: (found) => readAvailability(newExtractProduct(found)),
  held: (state, { productID }) => readAvailability(getProductById(state, productID)),
  wish: (step: Step): Partial<Availability> =>
    'count' in step ? { count: Number(step.count) || 0 } : { isShown: step.isShown },
  isOnce: (step) => 'count' in step,
  send: (step) =>
    'count' in step
      ? updateAvailability(step.productID, step.count)
      : changeProductStatus(step.productID, step.isShown ? 1 : 0),
});

export const showProduct = (productID: Id, isShown: boolean) => send(productStep, { productID, isShown });

export const countProduct = (productID: Id, count: string) => send(productStep, { productID, count });
