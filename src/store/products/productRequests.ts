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
  PRODUCTS_UPDATE_AVAILABILITY,
  PRODUCTS_UPDATE_ITEM_NEW,
  PRODUCTS_VIDEO_DELETE,
  PRODUCTS_VIDEO_UPLOAD,
} from '@/core/store/actionTypes';
import { anything, dictionary, integer } from '@/core/answers/readers';
import { defineRequest, telling } from '@/core/request/defineRequest';
import { fulfilled } from '@/core/store/reducerToolkit';
import {
  groupsAnswer,
  productAnswer,
  productListAnswer,
  uploadedVideo,
  type Id,
  type PickedVideo,
} from '@/store/products/types';
import { CHANGES } from '@/store/thematicCategories/thematicCategoriesRequests';

/** Answered with the new product's id. */
export const productCreation = defineRequest(PRODUCTS_CREATE_ITEM_NEW, integer);
export const productUpdate = defineRequest(PRODUCTS_UPDATE_ITEM_NEW, productAnswer);
export const productRemoval = defineRequest(PRODUCTS_DELETE_ITEM, anything);

export const productsPage = defineRequest(PRODUCTS_FETCH_ALL, productListAnswer, {
  meta: telling<{ page: number }>(),
  about: 'products',
  // A list that was asked for before such a change is out of date: it still knows a deleted product.
  until: [productCreation, productRemoval, ...CHANGES].map(({ type }) => fulfilled(type)),
  isWhole: ({ items }) => Array.isArray(items),
});

/** What the shop has made last, beside the list that it looks at. */
export const newestProducts = defineRequest(PRODUCTS_NEWEST_FETCH, productListAnswer, {
  isWhole: ({ items }) => Array.isArray(items),
});

export const wholeProduct = defineRequest(PRODUCTS_ONE_PRODUCT_FETCH, productAnswer, {
  meta: telling<{ productID: Id }>(),
  isWhole: ({ id }) => Boolean(id),
});
export const visibilityChange = defineRequest(PRODUCTS_CHANGE_STATUS, productAnswer);
export const starChange = defineRequest(PRODUCTS_CHANGE_STARRED, productAnswer);

/** Answered with the fields that have changed, or with the whole product. */
export const stockChange = defineRequest(PRODUCTS_UPDATE_AVAILABILITY, productAnswer);
/** Answered with the time of each confirmation, by product. */
export const stockConfirmation = defineRequest(PRODUCTS_LIST_CONFIRM_AVAILABILITY, dictionary(integer));

export const videoUpload = defineRequest(PRODUCTS_VIDEO_UPLOAD, uploadedVideo, {
  meta: telling<{ productID: Id; videoData: PickedVideo }>(),
});
export const videoRemoval = defineRequest(PRODUCTS_VIDEO_DELETE, anything, {
  meta: telling<{ productID?: Id | null }>(),
});

/** The groups in which the shop may create products. */
export const shopGroups = defineRequest(PRODUCTS_GROUPS_TYPES_FETCH, groupsAnswer);
/** All groups of the marketplace. */
export const allGroups = defineRequest(PRODUCTS_ALL_GROUPS_TYPES_FETCH, groupsAnswer);
