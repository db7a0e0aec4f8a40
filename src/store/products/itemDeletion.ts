import { defineChange } from '@/store/changes/defineChange';
import { orNothing } from '@/store/changes/orNothing';
import { nameWork } from '@/store/productDrafts/productDrafts';
import { deleteProduct, readProduct } from '@/store/products/productActions';
import type { ProductAnswer } from '@/store/products/types';
import { forget } from '@/store/unfinished/unfinishedWork';

/** Deletes a product, and with it what was changed of it and not saved. */
export const itemDeletion = defineChange({
  name: 'item deletion',
  about: (id) => id,
  read: (id) => orNothing(readProduct(id)),
  record: ({ id }: Partial<ProductAnswer>) => ({ isThere: !!id }),
  // Whoever deletes it has it before their eyes.
  held: () => ({ isThere: true }),
  wish: (_id: number) => ({ isThere: false }),
  send: (id) => deleteProduct(id),
  after:
    ({ status }, id) =>
    (dispatch) =>
      void (status === 'done' && dispatch(forget(nameWork(id, false)))),
});
