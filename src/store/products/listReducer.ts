import { combineReducers } from 'redux';

import {
  PRODUCTS_CHANGE_STARRED,
  PRODUCTS_CHANGE_STATUS,
  PRODUCTS_CREATE_ITEM_NEW,
  PRODUCTS_DELETE_ITEM,
  PRODUCTS_FETCH_ALL,
  PRODUCTS_LIST_CONFIRM_AVAILABILITY,
  PRODUCTS_ONE_PRODUCT_FETCH,
  PRODUCTS_UPDATE_AVAILABILITY,
  PRODUCTS_UPDATE_ITEM_NEW,
  PRODUCTS_VIDEO_DELETE,
  PRODUCTS_VIDEO_UPLOAD,
} from '@/core/store/actionTypes';
import { createExtractor, createReducer, fulfilled, type Handler } from '@/core/store/reducerToolkit';
import { getResult } from '@/core/request/envelope';
import type { AppAction } from '@/core/store/types';
import { newExtractProduct, overlayProduct } from '@/store/products/productNormalizer';
import type { ProductAnswer, ProductListAnswer, ProductRecord, Recommendation } from '@/store/products/types';

/** In list order: a new id goes to the end, a held one keeps its place. */
export type ProductItems = ReadonlyMap<number, ProductRecord>;

/** A wish to see the list again from its first page, in this order. */
export type NeedsSorting = { active: false } | { active: true; biggestFirst: boolean; type: string };

const DEFAULT_CONFIRMATIONS = 3;

const NEWEST_FIRST: NeedsSorting = { active: true, biggestFirst: true, type: 'id' };

const withProduct = (items: ProductItems, product: ProductRecord): ProductItems =>
  new Map(items).set(product.id, product);

/** Changes a held product; without it the list stays as it is. */
function change(
  items: ProductItems,
  id: unknown,
  changed: (held: ProductRecord) => Partial<ProductRecord>,
): ProductItems {
  const held = items.get(Number(id));
  return held ? withProduct(items, { ...held, ...changed(held) }) : items;
}

const merge =
  (isFull: boolean, merged = overlayProduct): Handler<ProductItems> =>
  (items, action) => {
    const answer = getResult<ProductAnswer>(action);
    if (!answer) return items;
    const product = newExtractProduct(answer, isFull);
    return withProduct(items, merged(items.get(product.id), product));
  };

/** A saved product without fillings or a production time has lost them; absence means nothing in other answers. */
function overlaySaved(held: ProductRecord | undefined, saved: ProductRecord): ProductRecord {
  const product = overlayProduct(held, saved);
  if (held?.filling?.length && !saved.filling?.length) delete product.filling;
  if (held?.production_time && !saved.production_time) delete product.production_time;
  return product;
}

function takePage(items: ProductItems, action: AppAction): ProductItems {
  const received = getResult<ProductListAnswer>(action)?.items;
  if (!received) return items;
  const page = new Map(action.meta?.page === 1 ? [] : items);
  received.forEach((answer) => {
    const product = newExtractProduct(answer);
    page.set(product.id, product);
  });
  return page;
}

const items = createReducer<ProductItems>(new Map(), {
  [fulfilled(PRODUCTS_FETCH_ALL)]: takePage,
  [fulfilled(PRODUCTS_CHANGE_STATUS)]: merge(true),
  [fulfilled(PRODUCTS_ONE_PRODUCT_FETCH)]: merge(true),
  [fulfilled(PRODUCTS_CHANGE_STARRED)]: merge(false),
  [fulfilled(PRODUCTS_UPDATE_ITEM_NEW)]: merge(true, overlaySaved),
  [fulfilled(PRODUCTS_VIDEO_DELETE)]: (state, { meta }) =>
    change(state, meta?.productID, () => ({ video: '' })),
  [fulfilled(PRODUCTS_VIDEO_UPLOAD)]: (state, action) => {
    const result = getResult<{ product_id: number; url: string; preview_url: string }>(action);
    if (!result) return state;
    const { product_id: id, url, preview_url } = result;
    return change(state, id, () => ({ video: { preview_url, url } }));
  },
  [fulfilled(PRODUCTS_UPDATE_AVAILABILITY)]: (state, action) => {
    const result = getResult<ProductAnswer>(action);
    return change(state, result?.id, ({ id, status, video }) => ({
      ...(result as Partial<ProductRecord>),
      id,
      // Selling out hides a product.
      status: result?.catalog_availability?.available ?? status,
      // An empty list says nothing of the video.
      ...(Array.isArray(result?.video) && { video }),
    }));
  },
  [fulfilled(PRODUCTS_LIST_CONFIRM_AVAILABILITY)]: (state, action) =>
    Object.entries(getResult<Record<string, number>>(action) ?? {}).reduce(
      (changed, [id, time]) =>
        change(changed, id, () => ({ need_confirmation: false, confirmation_ts: time })),
      state,
    ),
});

export const list = combineReducers({
  items,
  recommendation_texts: createReducer<Record<string, Recommendation>>(
    {},
    { [fulfilled(PRODUCTS_FETCH_ALL)]: createExtractor(['recommendation_texts']) },
  ),
  pages: createReducer<number>(1, { [fulfilled(PRODUCTS_FETCH_ALL)]: createExtractor(['pages']) }),
  needsSorting: createReducer<NeedsSorting>(
    { active: false },
    {
      [fulfilled(PRODUCTS_DELETE_ITEM)]: () => NEWEST_FIRST,
      [fulfilled(PRODUCTS_CREATE_ITEM_NEW)]: () => NEWEST_FIRST,
      [fulfilled(PRODUCTS_FETCH_ALL)]: () => ({ active: false }),
    },
  ),
  availabilityConfirmationQuantity: createReducer<number>(DEFAULT_CONFIRMATIONS, {
    [fulfilled(PRODUCTS_FETCH_ALL)]: createExtractor(
      ['availability_confirmation_quantity'],
      (quantity: number) => quantity || DEFAULT_CONFIRMATIONS,
    ),
  }),
});
