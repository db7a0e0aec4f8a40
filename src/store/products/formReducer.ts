import { combineReducers } from '@/core/store/combineReducers';
import {
  PRODUCTS_FORM_ADD_FIELD_VALUE,
  PRODUCTS_FORM_CLEAN_FIELD_VALUE,
  PRODUCTS_FORM_CONSIST_LIST_CLEAN,
  PRODUCTS_FORM_FILLING_LIST_CLEAN,
  PRODUCTS_FORM_RESET,
  PRODUCTS_FORM_RESET_ADDITIONAL,
  PRODUCTS_FORM_SET_TO_EDIT,
} from '@/core/store/actionTypes';
import type { RequestKind } from '@/core/request/defineRequest';
import {
  createFetchingReducer,
  createReducer,
  on,
  onAnswer,
  onAsked,
  onDone,
  onFailed,
} from '@/core/store/reducerToolkit';
import {
  consistSuggestions,
  fillingSuggestions,
  formDescription,
} from '@/store/products/productFormRequests';
import { isSameOwner } from '@/store/products/isSameOwner';
import { PRODUCT_TYPE } from '@/store/products/productConstants';
import { productCreation, productUpdate, videoUpload, wholeProduct } from '@/store/products/productRequests';
import type {
  FieldsOwner,
  Id,
  ProductFieldGroup,
  ProductFields,
  ProductForm,
  Suggestion,
} from '@/store/products/types';

interface FieldValue {
  field: string;
  value: unknown;
  shouldReplaceArray?: boolean;
}

const EMPTY_FORM: ProductForm = {
  group: '',
  type: '',
  images: [],
  product_type: PRODUCT_TYPE.DEFAULT,
  video: '',
};

const form = createReducer<ProductForm>(EMPTY_FORM, {
  [PRODUCTS_FORM_ADD_FIELD_VALUE]: (state, { payload }) => {
    const { field, value, shouldReplaceArray } = payload as FieldValue;
    const held = state[field];
    return { ...state, [field]: Array.isArray(held) && !shouldReplaceArray ? [...held, value] : value };
  },
  [PRODUCTS_FORM_CLEAN_FIELD_VALUE]: (state, { payload }) => {
    const { field } = payload as { field: string };
    return { ...state, [field]: Array.isArray(state[field]) ? [] : '' };
  },
  [PRODUCTS_FORM_SET_TO_EDIT]: (state, { payload }) => ({
    ...state,
    ...(payload as { form: Partial<ProductForm> }).form,
  }),
  [PRODUCTS_FORM_RESET_ADDITIONAL]: ({ group, type, product_type }) => ({
    group,
    type,
    product_type,
    images: [],
  }),
  [PRODUCTS_FORM_RESET]: () => EMPTY_FORM,
});

const SAVES: RequestKind[] = [productCreation, productUpdate];

interface FieldDescriptions {
  owner: FieldsOwner;
  formGroups: ProductFieldGroup[];
  formFields: ProductFields;
}

/**
 * What the server says of the form's fields, with the type of product it was asked for. Another type's description
 * goes as soon as the new one is asked for: after a failure the form would show the wrong fields.
 */
const NO_DESCRIPTIONS: FieldDescriptions = {
  owner: { type: null, productType: null },
  formGroups: [],
  formFields: {},
};

const descriptions = createReducer<FieldDescriptions>(
  NO_DESCRIPTIONS,
  onAsked(formDescription, (state, owner) =>
    isSameOwner(state.owner, owner) ? state : { owner, formGroups: [], formFields: {} },
  ),
  // The places in the shop are taken anew.
  onDone(SAVES, () => NO_DESCRIPTIONS),
  on(formDescription, (state, { items, fields }) => ({
    ...state,
    formGroups: items ?? state.formGroups,
    formFields: fields ?? state.formFields,
  })),
);

const suggestions = (kind: RequestKind<Suggestion[]>, cleanType: string) =>
  createReducer<Suggestion[]>(
    [],
    onAnswer(kind, (_state, found) => found ?? []),
    { [cleanType]: () => [] },
  );

const NO_ERROR = { msg: '' };

const errorsData = createReducer<{ msg: string }>(
  NO_ERROR,
  onAsked(SAVES, () => NO_ERROR),
  onFailed(SAVES, (state, error) => (error?.msg ? { msg: error.msg } : state)),
);

export interface VideoUploadingState {
  inProgress: boolean;
  info: { productID?: Id; video?: { path: string } };
}

const NO_UPLOAD: VideoUploadingState = { inProgress: false, info: {} };

const videoUploadingState = createReducer<VideoUploadingState>(
  NO_UPLOAD,
  onAsked(videoUpload, (_state, { productID, videoData: { path } }) => ({
    inProgress: true,
    info: { productID, video: { path } },
  })),
  onDone(videoUpload, () => NO_UPLOAD),
  onFailed(videoUpload, () => NO_UPLOAD),
);

export const newProductForm = combineReducers({
  fetchStatus: createFetchingReducer([formDescription, wholeProduct]),
  form,
  consistList: suggestions(consistSuggestions, PRODUCTS_FORM_CONSIST_LIST_CLEAN),
  fillingList: suggestions(fillingSuggestions, PRODUCTS_FORM_FILLING_LIST_CLEAN),
  descriptions,
  errorsData,
  videoUploadingState,
});
