import { useEffect, useMemo, useState } from 'react';

import { useRouteParams } from '@/core/navigation/useAppNavigation';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { isSameOwner } from '@/store/products/isSameOwner';
import { PRODUCT_TYPE } from '@/store/products/productConstants';
import { resetProductsFormToBasic } from '@/store/products/productFormActions';
import {
  getNewProductFormFieldsInfo,
  getNewProductsFormFieldGroups,
  getNewProductsFormFields,
  getNewProductsFormFieldsOwner,
} from '@/store/products/selectors';
import type { ProductForm } from '@/store/products/types';
import { useLoading } from '@/store/useLoading';

import { WaitingPage } from '../WaitingPage';
import { fetchProductForm } from './fetchProductForm';
import { FormSubjectContext, type FormSubject } from './FormSubject';
import { ProductFormBody } from './ProductFormBody';

/** The form of a new product, or of one that is changed. It opens once all that belongs in it is known. */
export function ProductFormHost({ editMode = false }: { editMode?: boolean }) {
  const dispatch = useAppDispatch();
  const params = useRouteParams<'NewProductEditForm'>();
  const { productID, isProductTemporary: isTemporary = false, showSaveInitial = false } = params;

  const known = useAppSelector((state) => getNewProductFormFieldsInfo(state, productID, isTemporary));
  const owner = useAppSelector(getNewProductsFormFieldsOwner);
  const groups = useAppSelector(getNewProductsFormFieldGroups);
  const fields = useAppSelector(getNewProductsFormFields);

  const latest = useMemo<FormSubject>(() => {
    const initialFormData = known as ProductForm;
    const isAddOn = initialFormData.product_type === PRODUCT_TYPE.ADDITIONAL;
    return { productID, editMode, isTemporary, isAddOn, initialFormData, groups, fields };
  }, [known, productID, editMode, isTemporary, groups, fields]);

  const { type, product_type, isFull } = latest.initialFormData;
  const isOwn = isSameOwner(owner, { type, productType: product_type });
  const isComplete = isOwn && groups.length > 0 && (!productID || isTemporary || !!isFull);

  // An open form stays as it is, whatever is loaded meanwhile.
  const [subject, setSubject] = useState<FormSubject>();
  if (isComplete && !subject) setSubject(latest);
  const { isLoading, retry } = useLoading(fetchProductForm(latest), { when: !isComplete && !subject });

  useEffect(
    () => () => {
      dispatch(resetProductsFormToBasic());
    },
    [dispatch],
  );

  if (subject) {
    return (
      <FormSubjectContext value={subject}>
        <ProductFormBody
          isDirty={isTemporary || showSaveInitial || (!editMode && subject.initialFormData.images.length > 0)}
        />
      </FormSubjectContext>
    );
  }
  return <WaitingPage isLoading={isLoading} onRetry={retry} />;
}
