import { useCallback } from 'react';

import { useAppNavigation, useRouteParams } from '@/core/navigation/useAppNavigation';
import { useAppDispatch } from '@/store/hooks';
import { productsFormAddFieldValue } from '@/store/products/productFormActions';
import type { Id, ProductForm } from '@/store/products/types';
import { PullUp, usePullUp } from '@/ui/windows/PullUp';

type Answers = Partial<Pick<ProductForm, 'group' | 'type' | 'product_type'>>;

/** What the steps share: writing an answer into the form of the new product, and where the last one leads. */
export function useWizard() {
  const dispatch = useAppDispatch();
  const { navigate } = useAppNavigation();
  const pullUp = usePullUp();
  const { mode, productID } = useRouteParams<'NewProductType'>();
  const isChanging = mode === 'productPreview';

  const write = useCallback(
    ({ group, type, product_type }: Answers) => {
      if (group !== undefined) dispatch(productsFormAddFieldValue('group', group));
      // The kind of product asks for the fields of the form, by the type that stands there then.
      if (type !== undefined) dispatch(productsFormAddFieldValue('type', type));
      if (product_type !== undefined)
        dispatch(productsFormAddFieldValue('product_type', product_type, false, productID));
    },
    [dispatch, productID],
  );

  /** To the first photos of a new product, or back into the form of one that only changes its kind. */
  const finish = (range_type_id: Id) => {
    if (isChanging && productID != null)
      navigate('NewProductEditForm', { productID, showSaveInitial: true, range_type_id });
    else pullUp.show(PullUp.UID.PRODUCT_FORM_PHOTO_HINT);
  };

  return { write, finish, isChanging, productID };
}
