import type { FieldsOwner } from '@/store/products/types';

/** Whether both are products with the same form. The ids may come as texts. */
export const isSameOwner = (a: FieldsOwner, b: Partial<FieldsOwner>) =>
  String(a.type) === String(b.type) && String(a.productType) === String(b.productType);
