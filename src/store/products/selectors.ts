import { createSelector } from 'reselect';

import { isDeepEqual } from '@/core/store/isDeepEqual';
import { getDrafts, getSentWork, nameWork } from '@/store/productDrafts/productDrafts';
import type { Id, ProductDraft, ProductGroup, ShownProduct } from '@/store/products/types';
import type { RootState } from '@/store/types';
import { getSubjects, putTogether } from '@/store/unfinished/unfinishedWork';

const NO_PRODUCT = {} as ShownProduct;
const NO_GROUP = { items: [], name: '' } as Pick<ProductGroup, 'items' | 'name'>;

// The list

const getListItems = (state: RootState) => state.products.list.items;
export const isProductsListAsked = (state: RootState) => state.products.isAsked;

/** A new product that was begun. */
export const getTemporaryProductById = (state: RootState, id: unknown): ProductDraft | null =>
  getDrafts(state).find((draft) => !draft.isReal && draft.id === id) ?? null;

/** The product of the list, else the draft with that id, else an empty record. */
export const getProductById = (state: RootState, id: unknown): ShownProduct =>
  getListItems(state).get(id as number) ??
  (getTemporaryProductById(state, id) as ShownProduct | null) ??
  NO_PRODUCT;

const getListed = createSelector(getListItems, (items) => [...items.values()]);

/** What was begun or changed and not saved, as far as the list knows it, with what a row shows of it. */
const getShownDrafts = createSelector(
  getDrafts,
  getListItems,
  getSubjects,
  getSentWork,
  (drafts, items, subjects, sent): ShownProduct[] =>
    drafts
      .filter(({ id, isReal }) => !isReal || items.has(id))
      .filter(({ id, isReal }) => !sent.includes(nameWork(id, !isReal)))
      .map((draft) => {
        const { id, isTemporary, isReal, catalog_availability, statistics } = draft;
        const held = items.get(id);
        const { images, product_type } = { ...held, ...(draft as ShownProduct) };
        // As the form will show them: the marketplace may have changed them since.
        const typed = isReal ? putTogether(held!, subjects[nameWork(id, false)]) : (draft as ShownProduct);
        const { name, cost } = typed as ShownProduct;
        return {
          ...{ id, name, cost, images, product_type },
          ...{ isTemporary, isReal, catalog_availability, statistics },
        };
      }),
  // The list lies behind the form: typing there draws it anew only when a row changes.
  { memoizeOptions: { resultEqualityCheck: isDeepEqual } },
);

export const getProductItemsNew = createSelector(
  getShownDrafts,
  getListed,
  (drafts, listed): ShownProduct[] => [...drafts, ...listed],
);

/** With fewer products a shop gets no orders. */
const ENOUGH = 15;

/** A search that finds few says nothing of that, nor are the changes of a product one more. */
export const hasFewProducts = (state: RootState): boolean =>
  !state.products.list.isNarrowed &&
  getProductItemsNew(state).filter(({ isReal }) => !isReal).length < ENOUGH;

export const getAvailableProductsFilters = (state: RootState) => state.products.filters;
export const isProductsShouldForceRefresh = (state: RootState) => state.products.forceRefresh;

/** The texts under these keys. A record lists whole-number keys first, in rising order. */
export const getProductRecommendationsText = createSelector(
  (state: RootState) => state.products.list.recommendation_texts,
  (_state: RootState, keys: Id[]) => keys,
  (texts, keys) =>
    Object.values(
      Object.fromEntries(keys.filter((key) => Object.hasOwn(texts, key)).map((key) => [key, texts[key]])),
    ),
);

export const getProductsAvailabilityConfirmationQuantity = (state: RootState) =>
  state.products.list.availabilityConfirmationQuantity;
export const getProductsListPages = (state: RootState) => state.products.list.pages;
export const getProductsNeedSorting = (state: RootState) => state.products.list.needsSorting;
export const getProductsFetchStatus = (state: RootState) => state.products.fetchStatus.isLoading;
export const getProductsUpdateStatus = (state: RootState) => state.products.updateStatus;
export const getProductsAvailabilityUpdateStatus = (state: RootState) =>
  state.products.availabilityUpdateStatus;

// The form

export const getNewProductsForm = (state: RootState) => state.products.newProductForm.form;
export const getNewProductsFormServerErrors = (state: RootState) =>
  state.products.newProductForm.errorsData.msg;
export const getNewProductsFormFieldGroups = (state: RootState) =>
  state.products.newProductForm.descriptions.formGroups;
export const getNewProductsFormFields = (state: RootState) =>
  state.products.newProductForm.descriptions.formFields;
/** The type of product that the field groups and fields were asked for. */
export const getNewProductsFormFieldsOwner = (state: RootState) =>
  state.products.newProductForm.descriptions.owner;

export const getNewProductsFormConsistList = createSelector(
  (state: RootState) => state.products.newProductForm.consistList,
  (suggestions) => suggestions.slice(0, 2),
);
export const getNewProductsFormFillingList = createSelector(
  (state: RootState) => state.products.newProductForm.fillingList,
  (suggestions) => suggestions.slice(0, 3),
);

/** What a product form opens with: a new product's form, a draft, or a product with what was just added to it. */
export const getNewProductFormFieldsInfo = createSelector(
  getNewProductsForm,
  (state: RootState, productId: Id = '', isTemporary = false) => {
    if (!productId) return null;
    return isTemporary
      ? (getTemporaryProductById(state, productId) ?? NO_PRODUCT)
      : getProductById(state, productId);
  },
  (_state: RootState, _productId: Id = '', isTemporary = false) => isTemporary,
  (form, product, isTemporary): Record<string, unknown> => {
    if (!product) return { ...form };
    if (isTemporary) return { ...product };
    const { group, type, product_type, images, video } = form;
    return {
      ...product,
      ...(images.length > 0 && { images: [...(product.images ?? []), ...images] }),
      ...(video && 'path' in video && video.path && { video }),
      // What was just chosen for it, if anything was.
      ...(type !== '' && { group, type, product_type }),
    };
  },
);

export const isProductFormDataFetching = (state: RootState) =>
  state.products.newProductForm.fetchStatus.isLoading;
export const getVideoUploadingState = (state: RootState) => state.products.newProductForm.videoUploadingState;

// Groups and types

export const getProductGroupsData = (state: RootState) => state.products.groupsAndTypes.data;
export const getAllProductGroupsData = (state: RootState) => state.products.groupsAndTypes.allGroupsData;
export const isProductGroupsFetching = (state: RootState) =>
  state.products.groupsAndTypes.fetchStatus.isLoading;

/** The group of the form, with its types. */
export function getProductTypesData(state: RootState) {
  const { group } = getNewProductsForm(state);
  return (
    getProductGroupsData(state).groups[group] ?? getAllProductGroupsData(state).groups[group] ?? NO_GROUP
  );
}

/** How a group and a type are called; the form's own ones unless both are given. */
export const getGroupAndTypeNames = createSelector(
  getAllProductGroupsData,
  getNewProductsForm,
  (_state: RootState, group: Id | null = null, _type: Id | null = null) => group,
  (_state: RootState, _group: Id | null = null, type: Id | null = null) => type,
  ({ groups }, form, group, type) => {
    const wanted = group === null || type === null ? form : { group, type };
    const found = groups[wanted.group];
    return {
      group: found?.name ?? '',
      type: found?.items?.find(({ id }) => id === wanted.type)?.name ?? '',
    };
  },
);

// The generated description

export const isProductAiDescData = (state: RootState) => state.products.aiDesc.data;
export const isProductAiFetching = (state: RootState) => state.products.aiDesc.fetchStatus.isLoading;

// Rent

export const getProductsRentData = (state: RootState) => state.products.rent.details;
export const getProductsRentFilters = (state: RootState) => state.products.rent.filters;
export const getProductRentData = (state: RootState, id: unknown) =>
  state.products.rent.details.items.find((item) => item.id === id);
export const isProductsRentFetching = (state: RootState) => state.products.rent.fetchStatus.isLoading;
export const isProductsRentAdditionalFetching = (state: RootState) =>
  state.products.rent.additionalItemsFetchStatus.isLoading;
