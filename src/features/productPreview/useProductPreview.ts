import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';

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
import type { ProductFieldGroup } from '@/store/products/types';
import { useLoading } from '@/store/useLoading';
import { useChange } from '@/ui/time/useChange';

const NOTHING: ProductFieldGroup[] = [];

/** A product with the blocks of its form. What is known shows at once, and is renewed at each opening. */
export function useProductPreview(productID: number) {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const product = useAppSelector((state) => getProductById(state, productID));
  const owner = useAppSelector(getNewProductsFormFieldsOwner);
  const allGroups = useAppSelector(getNewProductsFormFieldGroups);
  const fields = useAppSelector(getNewProductsFormFields);
  const { id, group, type, product_type } = product;

  // Another product's form has other fields; a list knows only a few of them.
  const groups =
    isSameOwner(owner, { type, productType: product_type, productID }) && product.isFull
      ? allGroups
      : NOTHING;
  const { isLoading, hasFailed, refusal, retry } = useLoading(
    fetchOneProductInfo(productID, type, product_type),
    {
      about: productID,
    },
  );
  const { isReady: hasNames } = useAppSelector(getAllProductGroupsData);
  useLoading(fetchAllGroupsAndTypes(), { when: !hasNames });

  // A form that was open meanwhile may have been another type's.
  useChange(isFocused, () => {
    if (isFocused && groups.length === 0) void retry();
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

  return { product, groups, fields, isLoading, hasFailed, refusal, retry };
}
