import { combineReducers } from 'redux';

import {
  PRODUCTS_CREATE_ITEM_NEW,
  PRODUCTS_FORM_ADD_FIELD_VALUE,
  PRODUCTS_FORM_CLEAN_FIELD_VALUE,
  PRODUCTS_FORM_CONSIST_LIST_CLEAN,
  PRODUCTS_FORM_CONSIST_LIST_FETCH,
  PRODUCTS_FORM_FILLING_LIST_CLEAN,
  PRODUCTS_FORM_FILLING_LIST_FETCH,
  PRODUCTS_FORM_RESET,
  PRODUCTS_FORM_RESET_ADDITIONAL,
  PRODUCTS_FORM_SET_TO_EDIT,
  PRODUCTS_FROM_FIELD_GROUPS_FETCH,
  PRODUCTS_ONE_PRODUCT_FETCH,
  PRODUCTS_UPDATE_ITEM_NEW,
  PRODUCTS_VIDEO_UPLOAD,
} from '@/core/store/actionTypes';
import {
  createFetchingReducer,
  createReducer,
  fulfilled,
  pending,
  rejected,
  updateMultiplePending,
  updateMultipleRejected,
} from '@/core/store/reducerToolkit';
import { getFirstError, getResult } from '@/core/request/envelope';
import type { AppAction } from '@/core/store/types';
import type {
  Choice,
  FieldGroupsAnswer,
  Id,
  PickedVideo,
  ProductFieldGroup,
  ProductFields,
  ProductForm,
  SaveError,
} from '@/store/products/types';

interface FieldValue {
  field: string;
  value: unknown;
  shouldReplaceArray?: boolean;
}

const EMPTY_FORM: ProductForm = { group: '', type: '', images: [], product_type: 1, video: '' };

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

/** The product that a description of the form's fields is for. */
export interface FieldsOwner {
  type: Id | null;
  productType: Id | null;
}

interface FieldDescriptions {
  owner: FieldsOwner;
  formGroups: ProductFieldGroup[];
  formFields: ProductFields;
}

const isSameOwner = (a: FieldsOwner, b: FieldsOwner) =>
  String(a.type) === String(b.type) && String(a.productType) === String(b.productType);

const ownerOf = ({ meta }: AppAction): FieldsOwner => ({
  type: (meta?.type as Id | undefined) ?? null,
  productType: (meta?.productType as Id | undefined) ?? null,
});

/**
 * What the server says of the form's fields, with the type of product it was asked for. Another type's description
 * goes as soon as the new one is asked for: after a failure the form would show the wrong fields.
 */
const descriptions = createReducer<FieldDescriptions>(
  { owner: { type: null, productType: null }, formGroups: [], formFields: {} },
  {
    [pending(PRODUCTS_FROM_FIELD_GROUPS_FETCH)]: (state, action) => {
      const owner = ownerOf(action);
      return isSameOwner(state.owner, owner) ? state : { owner, formGroups: [], formFields: {} };
    },
    [fulfilled(PRODUCTS_FROM_FIELD_GROUPS_FETCH)]: (state, action) => {
      // An answer that comes after the type was changed again.
      if (!isSameOwner(state.owner, ownerOf(action))) return state;
      const result = getResult<FieldGroupsAnswer>(action);
      return {
        ...state,
        formGroups: result?.items ?? state.formGroups,
        formFields: result?.fields ?? state.formFields,
      };
    },
  },
);

const suggestions = (fetchType: string, cleanType: string) =>
  createReducer<Choice[]>([], {
    [cleanType]: () => [],
    [fulfilled(fetchType)]: (_state, action) => {
      const found = getResult<Choice[]>(action);
      return Array.isArray(found) ? found : [];
    },
  });

const SAVES = [PRODUCTS_CREATE_ITEM_NEW, PRODUCTS_UPDATE_ITEM_NEW];

const errorsData = createReducer<{ msg: string }>(
  { msg: '' },
  {
    ...updateMultiplePending<{ msg: string }>(SAVES, () => ({ msg: '' })),
    ...updateMultipleRejected<{ msg: string }>(SAVES, (_state, _result, action) => {
      const msg = (getFirstError(action) as SaveError | undefined)?.msg;
      return msg ? { msg: Array.isArray(msg) ? msg.join('\n') : msg } : null;
    }),
  },
);

export interface VideoUploadingState {
  inProgress: boolean;
  info: { productID?: Id; video?: { path: string } };
}

const NO_UPLOAD: VideoUploadingState = { inProgress: false, info: {} };

const videoUploadingState = createReducer<VideoUploadingState>(NO_UPLOAD, {
  [pending(PRODUCTS_VIDEO_UPLOAD)]: (_state, { meta }) => {
    const { productID, videoData } = meta as { productID: Id; videoData: PickedVideo };
    return { inProgress: true, info: { productID, video: { path: videoData.path } } };
  },
  [fulfilled(PRODUCTS_VIDEO_UPLOAD)]: () => NO_UPLOAD,
  [rejected(PRODUCTS_VIDEO_UPLOAD)]: () => NO_UPLOAD,
});

export const newProductForm = combineReducers({
  fetchStatus: createFetchingReducer([PRODUCTS_FROM_FIELD_GROUPS_FETCH, PRODUCTS_ONE_PRODUCT_FETCH]),
  form,
  consistList: suggestions(PRODUCTS_FORM_CONSIST_LIST_FETCH, PRODUCTS_FORM_CONSIST_LIST_CLEAN),
  fillingList: suggestions(PRODUCTS_FORM_FILLING_LIST_FETCH, PRODUCTS_FORM_FILLING_LIST_CLEAN),
  descriptions,
  errorsData,
  videoUploadingState,
});
