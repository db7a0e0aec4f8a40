import {
  PRODUCTS_AI_DESC_RESET,
  PRODUCTS_FORM_ADD_FIELD_VALUE,
  PRODUCTS_FORM_CLEAN_FIELD_VALUE,
  PRODUCTS_FORM_CONSIST_LIST_CLEAN,
  PRODUCTS_FORM_FILLING_LIST_CLEAN,
  PRODUCTS_FORM_RESET,
  PRODUCTS_FORM_RESET_ADDITIONAL,
  PRODUCTS_FORM_SET_TO_EDIT,
} from '@/core/store/actionTypes';
import { encodeForm } from '@/core/request/encodeForm';
import type { Outcome } from '@/core/store/types';
import {
  consistSuggestions,
  descriptionCheck,
  fillingSuggestions,
  formDescription,
  generatedDescription,
} from '@/store/products/productFormRequests';
import { getNewProductsForm } from '@/store/products/selectors';
import type { FieldGroupsAnswer, Id, ProductForm } from '@/store/products/types';
import type { AppThunk } from '@/store/types';

/** By this number the server knows the property "filling". */
const FILLING = 45;

/** 0 is the type of additions to other products. */
const isGiven = (value: Id | null | undefined): value is Id => value != null && value !== '';

type Fetched = Promise<Outcome<FieldGroupsAnswer> | undefined>;

/** Asks which fields the form of such a product has. */
export const fetchProductsFormGroupsFields =
  (type?: Id | null, productType?: Id | null, productId?: Id | null): AppThunk<Fetched> =>
  (dispatch) => {
    if (!isGiven(type) || !isGiven(productType)) return Promise.resolve(undefined);
    const query = encodeForm({
      type,
      product_type: productType,
      ...(productId && { product_id: productId }),
    });
    const endpoint = `range/typeProperties/?${query}`;
    return dispatch(
      formDescription({ endpoint, allowMultiple: true }, { type, productType, productID: productId }),
    );
  };

/** Writes a field of the form; a list grows by the value unless it is to be replaced. */
export const productsFormAddFieldValue =
  (field: string, value: unknown, shouldReplaceArray = false, productId?: Id | null): AppThunk =>
  (dispatch, getState) => {
    dispatch({ type: PRODUCTS_FORM_ADD_FIELD_VALUE, payload: { field, value, shouldReplaceArray } });
    if (field !== 'product_type') return;
    const { type } = getNewProductsForm(getState());
    dispatch(fetchProductsFormGroupsFields(type, value as Id, productId)).catch(() => undefined);
  };

export const productsFormCleanField = (field: string) => ({
  type: PRODUCTS_FORM_CLEAN_FIELD_VALUE,
  payload: { field },
});

export const setProductEditForm = (form: Partial<ProductForm>) => ({
  type: PRODUCTS_FORM_SET_TO_EDIT,
  payload: { form },
});

export const resetProductsForm = () => ({ type: PRODUCTS_FORM_RESET });

/** Keeps only what kind of product it is. */
export const resetProductsFormToBasic = () => ({ type: PRODUCTS_FORM_RESET_ADDITIONAL });

export const fetchProductsFormConsistList = (text: string) =>
  consistSuggestions({ endpoint: `product/searchReferenceByGroupName/?${encodeForm({ item: text })}` });

export const cleanProductsFormConsistList = () => ({ type: PRODUCTS_FORM_CONSIST_LIST_CLEAN });

export const fetchProductFormFillingList = (text: string, type: Id) =>
  fillingSuggestions({
    endpoint: `range/autocomplete/?${encodeForm({ str: text, type, property: FILLING })}`,
    method: 'get',
    useAPIS: true,
  });

export const cleanProductsFormFillingList = () => ({ type: PRODUCTS_FORM_FILLING_LIST_CLEAN });

export const productsAIDescCheck = () =>
  descriptionCheck({ endpoint: 'product/canGenerateDescription/', method: 'get', useAPIS: true });

/** Has a description written from the name of the product's type and what it consists of. */
export const productsAIDescGenerate = (rangeName: string, consist: string) =>
  generatedDescription({
    endpoint: 'product/generateDescription/',
    useAPIS: true,
    data: encodeForm({ rangeName, consist }),
  });

export const productsAIDescReset = () => ({ type: PRODUCTS_AI_DESC_RESET });
