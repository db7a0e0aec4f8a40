import {
  PRODUCTS_ALL_GROUPS_TYPES_FETCH,
  PRODUCTS_CHANGE_STARRED,
  PRODUCTS_CHANGE_STATUS,
  PRODUCTS_CREATE_ITEM_NEW,
  PRODUCTS_DELETE_ITEM,
  PRODUCTS_FETCH_ALL,
  PRODUCTS_GROUPS_TYPES_FETCH,
  PRODUCTS_LIST_CONFIRM_AVAILABILITY,
  PRODUCTS_NEWEST_FETCH,
  PRODUCTS_ONE_PRODUCT_FETCH,
  PRODUCTS_STARRED_FETCH,
  PRODUCTS_UPDATE_AVAILABILITY,
  PRODUCTS_UPDATE_ITEM_NEW,
  PRODUCTS_VIDEO_DELETE,
  PRODUCTS_VIDEO_UPLOAD,
} from '@/core/store/actionTypes';
import { dictionary, integer, yes } from '@/core/answers/readers';
import { defineRequest, telling } from '@/core/request/defineRequest';
import type { News } from '@/core/store/types';
import { fulfilled } from '@/core/store/reducerToolkit';
import {
  changedProduct,
  groupsAnswer,
  productAnswer,
  productListAnswer,
  uploadedVideo,
  type Id,
  type PickedVideo,
} from '@/store/products/types';
import { CHANGES } from '@/store/thematicCategories/thematicCategoriesRequests';

/** For a request that is answered with one product. */
const ofProduct: News<{ id?: number }, object> = {
  of: 'item',
  isOnly: true,
  ids: ({ id }) => (id ? [id] : []),
};

/** For one that names its product itself. */
const ofMeta: News<unknown, { productID?: Id | null }> = {
  of: 'item',
  ids: (_answer, { productID }) => [Number(productID)],
};

/** Answered with the new product's id. */
export const productCreation = defineRequest(PRODUCTS_CREATE_ITEM_NEW, yes(integer));
export const productUpdate = defineRequest(PRODUCTS_UPDATE_ITEM_NEW, yes(productAnswer), { news: ofProduct });
export const productRemoval = defineRequest(PRODUCTS_DELETE_ITEM, yes(), {
  meta: telling<{ productID: Id }>(),
  news: { ...ofMeta, isGone: true },
});

export const productsPage = defineRequest(PRODUCTS_FETCH_ALL, productListAnswer, {
  meta: telling<{ page: number; isNarrowed?: boolean }>(),
  about: 'products',
  // A list that was asked for before such a change is out of date: it still knows a deleted product.
  until: [productCreation, productRemoval, ...CHANGES].map(({ type }) => fulfilled(type)),
  isWhole: ({ items }) => Array.isArray(items),
  news: {
    of: 'item',
    ids: ({ items = [] }) => items.map(({ id }) => id),
    isAll: ({ page }) => page === 1,
  },
});

/** What the shop has made last, beside the list that it looks at. */
export const newestProducts = defineRequest(PRODUCTS_NEWEST_FETCH, productListAnswer, {
  isWhole: ({ items }) => Array.isArray(items),
});

/** The starred ones, whatever the list shows. */
export const starredProducts = defineRequest(PRODUCTS_STARRED_FETCH, productListAnswer, {
  isWhole: ({ items }) => Array.isArray(items),
});

export const wholeProduct = defineRequest(PRODUCTS_ONE_PRODUCT_FETCH, productAnswer, {
  meta: telling<{ productID: Id }>(),
  isWhole: ({ id }) => Boolean(id),
  news: ofProduct,
});

const productChange = (type: string) => defineRequest(type, yes(changedProduct), { news: ofProduct });

export const visibilityChange = productChange(PRODUCTS_CHANGE_STATUS);
export const starChange = productChange(PRODUCTS_CHANGE_STARRED);
export const stockChange = productChange(PRODUCTS_UPDATE_AVAILABILITY);
/** Answered with the time of each confirmation, by product. */
export const stockConfirmation = defineRequest(PRODUCTS_LIST_CONFIRM_AVAILABILITY, yes(dictionary(integer)), {
  meta: telling<{ ids: Id[]; at: number }>(),
  news: { of: 'item', ids: (_times, { ids }) => ids.map(Number) },
});

export const videoUpload = defineRequest(PRODUCTS_VIDEO_UPLOAD, yes(uploadedVideo), {
  meta: telling<{ productID: Id; videoData: PickedVideo }>(),
  news: ofMeta,
});
export const videoRemoval = defineRequest(PRODUCTS_VIDEO_DELETE, yes(), {
  meta: telling<{ productID?: Id | null }>(),
  news: ofMeta,
});

/** The groups in which the shop may create products. */
export const shopGroups = defineRequest(PRODUCTS_GROUPS_TYPES_FETCH, groupsAnswer);
/** All groups of the marketplace. */
export const allGroups = defineRequest(PRODUCTS_ALL_GROUPS_TYPES_FETCH, groupsAnswer);
