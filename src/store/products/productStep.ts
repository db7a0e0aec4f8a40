import { send } from '@/store/changes/changeActions';
import { defineChange, type Request } from '@/store/changes/defineChange';
import { holds } from '@/store/changes/holds';
import { changeProductStatus, readProduct, updateAvailability } from '@/store/products/productActions';
import { newExtractProduct } from '@/store/products/productNormalizer';
import type { Id, ProductAnswer, ProductRecord } from '@/store/products/types';

interface Step {
  productID: Id;
  request: Request<ProductAnswer>;
  /** What the product shows once it is done. */
  reached: Partial<ProductRecord>;
}

/** What decides whether customers can buy a product, changed outside its form. */
export const productStep = defineChange({
  name: 'product step',
  send: ({ request }: Step) => request,
  mark: ({ productID, reached }): Omit<Step, 'request'> => ({ productID, reached }),
  about: ({ productID }) => productID,
  read: ({ productID }) => readProduct(productID),
  find: (found, { reached }) => holds(newExtractProduct(found), reached),
});

export const showProduct = (productID: Id, isShown: boolean) =>
  send(productStep, {
    productID,
    request: changeProductStatus(productID, isShown ? 1 : 0),
    reached: { status: isShown },
  });

export const countProduct = (productID: Id, count: string) =>
  send(productStep, {
    productID,
    request: updateAvailability(productID, count),
    reached: { availability_count: count },
  });
