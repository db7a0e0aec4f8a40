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
  getProductById,
  isProductFormDataFetching,
} from '@/store/products/selectors';
import { nameWork } from '@/store/productDrafts/productDrafts';
import type { ProductForm, ShownProduct } from '@/store/products/types';
import type { Touched } from '@/store/unfinished/reducer';
import { getTouched, putTogether } from '@/store/unfinished/unfinishedWork';
import { useLoading } from '@/store/useLoading';
import { useChange } from '@/ui/time/useChange';

import { WaitingPage } from '../WaitingPage';
import { fetchProductForm } from './fetchProductForm';
import { readHeld } from './openForm';
import { FormSubjectContext, type FormSubject } from './FormSubject';
import { ProductFormBody } from './ProductFormBody';

const KIND = ['group', 'type', 'product_type'];

/** The kind of product that was chosen last: just now, or earlier and not saved. */
function withKind(known: ProductForm, { group, type, product_type }: ShownProduct, typed: Touched) {
  const isChosen = !isSameOwner(
    { type: known.type, productType: known.product_type },
    { type, productType: product_type },
  );
  const earlier = Object.fromEntries(Object.entries(typed).filter(([name]) => KIND.includes(name)));
  return isChosen ? known : { ...known, ...putTogether({ group, type, product_type }, earlier) };
}

/** The form of a new product, or of one that is changed. It opens once all that belongs in it is known. */
export function ProductFormHost({ editMode = false }: { editMode?: boolean }) {
  const dispatch = useAppDispatch();
  const params = useRouteParams<'NewProductEditForm'>();
  const { productID, isProductTemporary: isTemporary = false, showSaveInitial = false } = params;

  const known = useAppSelector((state) => getNewProductFormFieldsInfo(state, productID, isTemporary));
  const isFetching = useAppSelector(isProductFormDataFetching);
  const owner = useAppSelector(getNewProductsFormFieldsOwner);
  const groups = useAppSelector(getNewProductsFormFieldGroups);
  const fields = useAppSelector(getNewProductsFormFields);

  const isNew = !productID || isTemporary;
  const [newID] = useState(() => Date.now());
  const work = nameWork(productID ?? newID, isNew);
  const typed = useAppSelector((state) => getTouched(state, work));
  const product = useAppSelector((state) => (isNew ? undefined : getProductById(state, productID)));

  const latest = useMemo<FormSubject>(() => {
    const initialFormData = (product ? withKind(known as ProductForm, product, typed) : known) as ProductForm;
    const isAddOn = initialFormData.product_type === PRODUCT_TYPE.ADDITIONAL;
    const held = {};
    return { productID, editMode, isTemporary, isAddOn, work, held, typed, initialFormData, groups, fields };
  }, [known, product, typed, work, productID, editMode, isTemporary, groups, fields]);

  const { type, product_type, isFull } = latest.initialFormData;
  const isOwn = isSameOwner(owner, {
    type,
    productType: product_type,
    productID: isNew ? undefined : productID,
  });
  // What is being read anew may have been changed by a colleague.
  const isUpToDate = isNew || (!!isFull && !isFetching);
  const isComplete = isOwn && groups.length > 0 && isUpToDate;

  // An open form stays as it is, whatever is loaded meanwhile.
  const [subject, setSubject] = useState<FormSubject>();
  const { isLoading, hasFailed, answer, retry } = useLoading(fetchProductForm(latest), {
    when: (isTemporary || !isComplete) && !subject,
  });
  // A list that came after the product has left only its few fields.
  const isMissing = !isNew && !isFull && !subject && !isLoading && !hasFailed;
  useChange(isMissing, () => {
    if (isMissing) void retry();
  });
  // A draft may have waited for long, or for a field that the marketplace asks for by now.
  const isRead = !isTemporary || !!answer || hasFailed;
  if (isComplete && isRead && !subject) {
    setSubject({ ...latest, held: product ? readHeld(fields, product) : {} });
  }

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
  return <WaitingPage isLoading={isLoading || isMissing} onRetry={retry} />;
}
