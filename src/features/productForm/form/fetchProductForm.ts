import type { Outcome } from '@/core/store/types';
import { fetchOneProductInfo } from '@/store/products/productActions';
import { fetchProductsFormGroupsFields } from '@/store/products/productFormActions';
import type { AppThunk } from '@/store/types';

import type { FormSubject } from './FormSubject';

/** Loads what the form can't be drawn without: which fields it has, and the whole of a product that is changed. */
export const fetchProductForm =
  ({ productID, isTemporary, initialFormData }: FormSubject): AppThunk<Promise<Outcome | undefined>> =>
  (dispatch) => {
    const { type, product_type } = initialFormData;
    return productID && !isTemporary
      ? dispatch(fetchOneProductInfo(productID, type, product_type))
      : dispatch(fetchProductsFormGroupsFields(type, product_type));
  };
