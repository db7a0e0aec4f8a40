import { PRODUCTS_CREATED } from '@/core/store/actionTypes';
import { asPart } from '@/core/answers/readers';
import { combineReducers } from '@/core/store/combineReducers';
import { createReducer, on, onAnswer, onDone, onFailed, take } from '@/core/store/reducerToolkit';
import { lay, type Told } from '@/core/answers/lay';
import {
  extractSentFields,
  newExtractProduct,
  replaceProduct,
  withoutNothing,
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
import type { ChangedProduct, ProductRecord, Recommendation } from '@/store/products/types';

/** In list order: a new id goes to the end, a held one keeps its place. */
export type ProductItems = ReadonlyMap<number, ProductRecord>;

/** A wish to see the list again from its first page, in this order. */
export type NeedsSorting = { active: false } | { active: true; biggestFirst: boolean; type: string };

const DEFAULT_CONFIRMATIONS = 3;

const NEWEST_FIRST: NeedsSorting = { active: true, biggestFirst: true, type: 'id' };

const withProduct = (items: ProductItems, product: ProductRecord): ProductItems =>
  new Map(items).set(product.id, product);

/** Lays what is said of a product over the held one; without it the list stays as it is. */
function change(items: ProductItems, id: unknown, told: Told<ProductRecord>): ProductItems {
  const held = items.get(Number(id));
  return held ? withProduct(items, lay(held, asPart(told))) : items;
}

/** Takes what a change of a product is answered with. */
const takeChange = (items: ProductItems, answer: ChangedProduct): ProductItems =>
  change(items, answer.id, extractSentFields(answer));

const items = createReducer<ProductItems>(
  new Map(),
  on(productsPage, (state, { items: received = [] }, { page }, { isOvertaken }) => {
    const list = new Map(page === 1 ? [] : [...state].filter(([, { isRefused }]) => !isRefused));
    received.forEach((answer) => {
      const held = state.get(answer.id);
      if (!isOvertaken?.(answer.id)) list.set(answer.id, lay(held, newExtractProduct(answer)));
      else if (held) list.set(answer.id, held);
    });
    return list;
  }),
  on([wholeProduct, productUpdate], (state, answer) =>
    withProduct(state, replaceProduct(state.get(answer.id), newExtractProduct(answer, true))),
  ),
  onFailed(wholeProduct, (state, error, { productID }) =>
    error ? change(state, productID, { isRefused: true }) : state,
  ),
  on([visibilityChange, starChange], (state, answer) =>
    state.has(answer.id)
      ? takeChange(state, answer)
      : withProduct(state, newExtractProduct(withoutNothing(answer), true)),
  ),
  on(stockChange, takeChange),
  onDone(videoRemoval, (state, { productID }) => change(state, productID, { video: '' })),
  on(videoUpload, (state, { product_id: id, url, preview_url }) =>
    change(state, id, { video: { preview_url, url } }),
  ),
  onAnswer(stockConfirmation, (state, times, { ids, at }) =>
    Object.entries(times ?? Object.fromEntries(ids.map((id) => [id, at]))).reduce(
      (changed, [id, time]) => change(changed, id, { need_confirmation: false, confirmation_ts: time }),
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
  isNarrowed: createReducer<boolean>(
    false,
    on(productsPage, (_state, _answer, { isNarrowed = false }) => isNarrowed),
  ),
  needsSorting: createReducer<NeedsSorting>(
    { active: false },
    { [PRODUCTS_CREATED]: () => NEWEST_FIRST },
    onDone(productRemoval, () => NEWEST_FIRST),
    on(productsPage, () => ({ active: false })),
  ),
  availabilityConfirmationQuantity: createReducer<number>(
    DEFAULT_CONFIRMATIONS,
    on(productsPage, (state, { availability_confirmation_quantity: quantity }) =>
      quantity === undefined ? state : quantity || DEFAULT_CONFIRMATIONS,
    ),
  ),
});
