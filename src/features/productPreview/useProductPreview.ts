import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';

import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { isSameOwner } from '@/store/products/isSameOwner';
import { fetchAllGroupsAndTypes, fetchOneProductInfo } from '@/store/products/productActions';
import { resetProductsForm, setProductEditForm } from '@/store/products/productFormActions';
import {
  getAllProductGroupsData,
  getNewProductsFormFieldGroups,
  getNewProductsFormFields,
  getNewProductsFormFieldsOwner,
  getProductById,
} from '@/store/products/selectors';
import type { ProductFieldGroup, ProductFields } from '@/store/products/types';
import { useLoading } from '@/store/useLoading';
import { useChange } from '@/ui/time/useChange';

const NOTHING = { groups: [], fields: {} };

/** A product with the blocks of its form. What is known shows at once, and is renewed at each opening. */
export function useProductPreview(productID: number) {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const product = useAppSelector((state) => getProductById(state, productID));
  const owner = useAppSelector(getNewProductsFormFieldsOwner);
  const allGroups = useAppSelector(getNewProductsFormFieldGroups);
  const allFields = useAppSelector(getNewProductsFormFields);
  const { id, group, type, product_type } = product;

  // Another product's form has other fields; a list knows only a few of them.
  const isOwn = isSameOwner(owner, { type, productType: product_type, productID });
  const isDescribed = product.isFull && isOwn && allGroups.length > 0;
  // One without a kind has no form.
  const isKnown = product.isFull && (isOwn || product_type === undefined);
  const [form, setForm] = useState<{ groups: ProductFieldGroup[]; fields: ProductFields }>(NOTHING);
  if (isDescribed && (form.groups !== allGroups || form.fields !== allFields)) {
    setForm({ groups: allGroups, fields: allFields });
  }
  const { isLoading, hasFailed, refusal, retry } = useLoading(
    fetchOneProductInfo(productID, type, product_type),
    {
      about: productID,
    },
  );
  const { isReady: hasNames } = useAppSelector(getAllProductGroupsData);
  useLoading(fetchAllGroupsAndTypes(), { when: !hasNames });

  // A form that was open or saved meanwhile, perhaps another type's, has taken the description away, or a list that came
  // later has left only its few fields.
  const isMissing = isFocused && !isKnown && !isLoading && !hasFailed;
  useChange(isMissing, () => {
    if (isMissing) void retry();
  });

  // The wizard and the form begin with what this product is.
  useEffect(() => {
    if (!isFocused || !id || group === undefined || type === undefined || product_type === undefined) return;
    dispatch(setProductEditForm({ group, type, product_type }));
  }, [dispatch, isFocused, id, group, type, product_type]);
  useEffect(
    () => () => {
      dispatch(resetProductsForm());
    },
    [dispatch],
  );

  return { product, ...form, isLoading, hasFailed, refusal, retry };
}
