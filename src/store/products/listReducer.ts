import { PRODUCTS_CREATED } from '@/core/store/actionTypes';
import { combineReducers } from '@/core/store/combineReducers';
import { createReducer, on, onAnswer, onDone, onFailed, take } from '@/core/store/reducerToolkit';
import type { Turn } from '@/core/store/types';
import { lay } from '@/core/answers/lay';
import {
  extractSentFields,
  newExtractProduct,
  overlayProduct,
  replaceProduct,
} from '@/store/products/productNormalizer';
import {
  productRemoval,
  productsPage,
  productUpdate,
  starChange,
  stockChange,
  stockConfirmation,
  videoRemoval,
  videoUpload,
  visibilityChange,
  wholeProduct,
} from '@/store/products/productRequests';
import { renting } from '@/store/products/rentRequests';
import type { ProductAnswer, ProductRecord, Recommendation } from '@/store/products/types';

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
  { answered }: Turn,
  changed: (held: ProductRecord) => Partial<ProductRecord>,
): ProductItems {
  const held = items.get(Number(id));
  return held ? withProduct(items, { ...held, ...changed(held), changedAt: answered }) : items;
}

/** Takes the product that a change of it is answered with. */
const merge =
  (isFull: boolean, merged: typeof replaceProduct = overlayProduct) =>
  (items: ProductItems, answer: ProductAnswer, _meta: object, { answered }: Turn): ProductItems => {
    const product = newExtractProduct(answer, isFull);
    return withProduct(items, { ...merged(items.get(product.id), product), changedAt: answered });
  };

/** Whether the shop has changed the product, or read it anew, since this was asked for. */
const isOutdated = (held: ProductRecord | undefined, { asked }: Turn): held is ProductRecord =>
  asked < (held?.changedAt ?? 0);

const CHANGED_IN_THE_LIST = [
  'status',
  'catalog_availability',
  'starred',
  'availability_count',
  'need_confirmation',
  'confirmation_ts',
] as const;

const items = createReducer<ProductItems>(
  new Map(),
  on(productsPage, (state, { items: received = [] }, { page }, turn) => {
    const list = new Map(page === 1 ? [] : [...state].filter(([, { isRefused }]) => !isRefused));
    received.forEach((answer) => {
      const product = newExtractProduct(answer);
      const held = state.get(product.id);
      list.set(product.id, isOutdated(held, turn) ? held : lay(held, product));
    });
    return list;
  }),
  on(wholeProduct, (state, answer, _meta, turn) => {
    const product = newExtractProduct(answer, true);
    const held = state.get(product.id);
    // An older answer that comes still later knows less.
    if (!isOutdated(held, turn)) {
      return withProduct(state, { ...replaceProduct(held, product), changedAt: turn.asked });
    }
    if (held.isFull) return state;
    const kept = Object.fromEntries(CHANGED_IN_THE_LIST.map((field) => [field, held[field]]));
    return withProduct(state, { ...replaceProduct(held, product), ...kept });
  }),
  onFailed(wholeProduct, (state, error, { productID }) => {
    const held = state.get(Number(productID));
    return error && held ? withProduct(state, { ...held, isRefused: true }) : state;
  }),
  on(visibilityChange, merge(true)),
  on(starChange, merge(false)),
  on(productUpdate, merge(true, replaceProduct)),
  onAnswer(videoRemoval, (state, _answer, { productID }, turn) =>
    change(state, productID, turn, () => ({ video: '' })),
  ),
  on(videoUpload, (state, { product_id: id, url, preview_url }, _meta, turn) =>
    change(state, id, turn, () => ({ video: { preview_url, url } })),
  ),
  on(stockChange, (state, answer, _meta, turn) =>
    change(state, answer.id, turn, (held) => overlayProduct(held, extractSentFields(answer))),
  ),
  on(stockConfirmation, (state, times, _meta, turn) =>
    Object.entries(times).reduce(
      (changed, [id, time]) =>
        change(changed, id, turn, () => ({ need_confirmation: false, confirmation_ts: time })),
      state,
    ),
  ),
);

export const list = combineReducers({
  items,
  recommendation_texts: createReducer<Record<string, Recommendation>>(
    {},
    take(productsPage, ({ recommendation_texts: texts }) => texts),
  ),
  pages: createReducer<number>(
    1,
    take(productsPage, ({ pages }) => pages),
  ),
  needsSorting: createReducer<NeedsSorting>(
    { active: false },
    { [PRODUCTS_CREATED]: () => NEWEST_FIRST },
    onDone([productRemoval, renting], () => NEWEST_FIRST),
    on(productsPage, () => ({ active: false })),
  ),
  availabilityConfirmationQuantity: createReducer<number>(
    DEFAULT_CONFIRMATIONS,
    on(productsPage, (state, { availability_confirmation_quantity: quantity }) =>
      quantity === undefined ? state : quantity || DEFAULT_CONFIRMATIONS,
    ),
  ),
});
