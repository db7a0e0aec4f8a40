import { send } from '@/store/changes/changeActions';
import { defineChange } from '@/store/changes/defineChange';
import { changeProductStatus, readProduct, updateAvailability } from '@/store/products/productActions';
import { newExtractProduct } from '@/store/products/productNormalizer';
import { getProductById } from '@/store/products/selectors';
import type { Id, ProductRecord } from '@/store/products/types';

/** What decides whether customers can buy a product. */
interface Availability {
  isShown: boolean;
  /** Nothing where it isn't counted. */
  count: number | null;
}

type Step = { productID: Id } & ({ isShown: boolean } | { count: string });

const readCount = (count?: string) => (count ? Number(count) : null);

const readAvailability = ({ status, availability_count: count }: Partial<ProductRecord>): Availability => ({
  isShown: Boolean(status),
  count: readCount(count),
});

/** Changed outside the product's form. */
export const productStep = defineChange({
  name: 'product step',
  about: ({ productID }) => productID,
  read: ({ productID }) => readProduct(productID),
  record: (found) => readAvailability(newExtractProduct(found)),
  held: (state, { productID }) => readAvailability(getProductById(state, productID)),
  wish: (step: Step): Partial<Availability> =>
    'count' in step ? { count: readCount(step.count) } : { isShown: step.isShown },
  isOnce: (step) => 'count' in step,
  send: (step) =>
    'count' in step
      ? updateAvailability(step.productID, step.count)
      : changeProductStatus(step.productID, step.isShown ? 1 : 0),
});

export const showProduct = (productID: Id, isShown: boolean) => send(productStep, { productID, isShown });

export const countProduct = (productID: Id, count: string) => send(productStep, { productID, count });
