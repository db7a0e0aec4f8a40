import {
  PRODUCTS_ALL_GROUPS_TYPES_FETCH,
  PRODUCTS_CHANGE_STARRED,
  PRODUCTS_CHANGE_STATUS,
  PRODUCTS_CREATE_ITEM_NEW,
  PRODUCTS_DELETE_ITEM,
  PRODUCTS_FETCH_ALL,
  PRODUCTS_GROUPS_TYPES_FETCH,
  PRODUCTS_LIST_CONFIRM_AVAILABILITY,
  PRODUCTS_ONE_PRODUCT_FETCH,
  PRODUCTS_UPDATE_AVAILABILITY,
  PRODUCTS_UPDATE_ITEM_NEW,
  PRODUCTS_VIDEO_DELETE,
  PRODUCTS_VIDEO_UPLOAD,
} from '@/core/store/actionTypes';
import { defineRequest } from '@/core/request/defineRequest';
import { fulfilled } from '@/core/store/reducerToolkit';
import type {
  GroupsAnswer,
  Id,
  PickedVideo,
  ProductAnswer,
  ProductListAnswer,
  UploadedVideo,
} from '@/store/products/types';
import { CHANGES } from '@/store/thematicCategories/thematicCategoriesRequests';

export interface SavedDraft {
  /** The draft that is sent, if it was one. */
  temporaryId?: Id | null;
}

/** Answered with the new product's id. */
export const productCreation = defineRequest<number, SavedDraft>(PRODUCTS_CREATE_ITEM_NEW);
export const productUpdate = defineRequest<ProductAnswer, SavedDraft>(PRODUCTS_UPDATE_ITEM_NEW);
export const productRemoval = defineRequest(PRODUCTS_DELETE_ITEM);

export const productsPage = defineRequest<ProductListAnswer, { page: number }>(PRODUCTS_FETCH_ALL, {
  about: 'products',
  // A list that was asked for before such a change is out of date: it still knows a deleted product.
  until: [productCreation, productRemoval, ...CHANGES].map(({ type }) => fulfilled(type)),
  isWhole: ({ items }) => Array.isArray(items),
});

export const wholeProduct = defineRequest<ProductAnswer>(PRODUCTS_ONE_PRODUCT_FETCH, {
  isWhole: ({ id }) => Boolean(id),
});
export const visibility = defineRequest<ProductAnswer>(PRODUCTS_CHANGE_STATUS);
export const star = defineRequest<ProductAnswer>(PRODUCTS_CHANGE_STARRED);

/** Answered with the fields that have changed, or with the whole product. */
export const stock = defineRequest<ProductAnswer>(PRODUCTS_UPDATE_AVAILABILITY);
/** Answered with the time of each confirmation, by product. */
export const stockConfirmation = defineRequest<Record<string, number>>(PRODUCTS_LIST_CONFIRM_AVAILABILITY);

export const videoUpload = defineRequest<UploadedVideo, { productID: Id; videoData: PickedVideo }>(
  PRODUCTS_VIDEO_UPLOAD,
);
export const videoRemoval = defineRequest<unknown, { productID?: Id | null }>(PRODUCTS_VIDEO_DELETE);

/** The groups in which the shop may create products. */
export const shopGroups = defineRequest<GroupsAnswer>(PRODUCTS_GROUPS_TYPES_FETCH);
/** All groups of the marketplace. */
export const allGroups = defineRequest<GroupsAnswer>(PRODUCTS_ALL_GROUPS_TYPES_FETCH);
