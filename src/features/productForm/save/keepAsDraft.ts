import { addTemporary, editTemporary } from '@/store/products/productFormActions';
import type { ProductForm } from '@/store/products/types';

import type { FormSubject } from '../form/FormSubject';

/** Keeps an unsent form among the shop's products: as a new draft, or in the one that it came from. */
export function keepAsDraft(values: Record<string, unknown>, subject: FormSubject) {
  const { productID, isTemporary, initialFormData } = subject;
  const { group, type, product_type } = initialFormData;
  const form: Partial<ProductForm> = {
    ...values,
    group,
    type,
    product_type,
    ...(productID && { id: productID }),
  };
  return productID && isTemporary ? editTemporary(productID, form) : addTemporary(form);
}
