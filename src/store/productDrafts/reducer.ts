import {
  PRODUCTS_TEMPORARY_ADD,
  PRODUCTS_TEMPORARY_EDIT,
  PRODUCTS_TEMPORARY_REMOVE,
} from '@/core/store/actionTypes';
import { createReducer } from '@/core/store/reducerToolkit';
import type { AppAction } from '@/core/store/types';
import type { ProductDraft, ProductForm } from '@/store/products/types';

interface DraftChange {
  id: number;
  form: ProductForm;
}

const read = (action: AppAction) => action.payload as DraftChange;

const toDraft = (form: ProductForm): ProductDraft => ({
  ...form,
  id: (form.id as number | undefined) || Date.now(),
  catalog_availability: { available: false },
  statistics: {},
  isTemporary: true,
  isReal: Boolean(form.id),
});

/** Products that were begun and not sent. They outlive the app: a phone may end it during a call. */
export const productDrafts = createReducer<ProductDraft[]>([], {
  [PRODUCTS_TEMPORARY_ADD]: (state, action) => {
    const draft = toDraft(read(action).form);
    // A product has one draft of its changes.
    return [...state.filter(({ id }) => id !== draft.id), draft];
  },
  [PRODUCTS_TEMPORARY_EDIT]: (state, action) => {
    const { id, form } = read(action);
    return state.some((draft) => draft.id === id)
      ? state.map((draft) => (draft.id === id ? { ...draft, ...form } : draft))
      : state;
  },
  [PRODUCTS_TEMPORARY_REMOVE]: (state, action) => state.filter(({ id }) => id !== read(action).id),
});
