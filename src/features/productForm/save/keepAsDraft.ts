import { addTemporary, editTemporary } from '@/store/products/productFormActions';
import type { Id, ProductForm, UnheardCreation } from '@/store/products/types';
import type { AppThunk } from '@/store/types';

import type { FormSubject } from '../form/FormSubject';

/**
 * Keeps an unsent form among the shop's products: as a new draft, or in the one that it came from. Returns the draft's
 * id.
 */
export const keepAsDraft =
  (values: Record<string, unknown>, subject: FormSubject, unheard?: UnheardCreation): AppThunk<Id> =>
  (dispatch, getState) => {
    const { productID, isTemporary, initialFormData } = subject;
    const { group, type, product_type } = initialFormData;
    const form: Partial<ProductForm> = {
      ...values,
      group,
      type,
      product_type,
      unheard,
      ...(productID && { id: productID }),
    };
    dispatch(productID && isTemporary ? editTemporary(productID, form) : addTemporary(form));
    return productID ?? getState().productDrafts.at(-1)!.id;
  };
