import type { FieldsOwner } from '@/store/products/types';

/** Whether both are products with the same form. The ids may come as texts. */
export const isSameOwner = (a: FieldsOwner, b: Partial<FieldsOwner>) =>
  (['type', 'productType', 'productID'] as const).every(
    (part) => String(a[part] ?? '') === String(b[part] ?? ''),
  );
