import {
  PRODUCTS_CHANGE_STARRED,
  PRODUCTS_CHANGE_STATUS,
  PRODUCTS_CREATE_ITEM_NEW,
  PRODUCTS_FETCH_ALL,
  PRODUCTS_FORM_ADD_FIELD_VALUE,
  PRODUCTS_FORM_CONSIST_LIST_FETCH,
  PRODUCTS_FROM_FIELD_GROUPS_FETCH,
  PRODUCTS_LIST_CONFIRM_AVAILABILITY,
  PRODUCTS_RENT,
  PRODUCTS_RENT_FETCH_ADDITIONAL,
  PRODUCTS_UPDATE_AVAILABILITY,
  PRODUCTS_UPDATE_ITEM_NEW,
  REHYDRATE,
  UNFINISHED_KEEP,
  PRODUCTS_ONE_PRODUCT_FETCH,
} from '@/core/store/actionTypes';
import { fulfilled, pending, rejected } from '@/core/store/reducerToolkit';
import type { AppAction } from '@/core/store/types';
import * as form from '@/store/products/productFormActions';
import * as requests from '@/store/products/productRequests';
import { products } from '@/store/products/reducer';
import * as rentActions from '@/store/products/rentActions';
import * as select from '@/store/products/selectors';
import { rentInitialModal } from '@/store/rentInitialModal/reducer';
import type { RootState } from '@/store/types';
import { measureNews } from '@/test/measureNews';
import { unfinished } from '@/store/unfinished/reducer';

/** An answer as it reaches the reducers: read by the reader of its request. */
function answer(type: string, result?: unknown, meta?: AppAction['meta']): AppAction {
  const kind = Object.values(requests).find((request) => request.type === type);
  const { read = (raw: unknown) => raw, news } = kind ? kind({ endpoint: '' }) : {};
  return {
    news,
    type: fulfilled(type),
    payload: { data: { status: 1, result: read(result) }, config: {} },
    meta,
  };
}

const page = (number: number, ids: number[], more = {}) =>
  answer(
    PRODUCTS_FETCH_ALL,
    { items: ids.map((id) => ({ id, name: `page ${number}` })), ...more },
    { page: number },
  );

/** The state after these actions, as the selectors read it. */
const after = (...actions: AppAction[]) =>
  ({
    products: actions.map(measureNews()).reduce(products, products(undefined, { type: '' })),
    ...{ auth: { id: 1 }, workplace: 0, changes: {} },
    unfinished: actions.reduce(unfinished, {}),
  }) as unknown as RootState;

test.each([
  [14, true],
  [15, false],
])('a shop with %i products has few: %s', (count, hasFew) => {
  const ids = Array.from({ length: count }, (_, index) => index + 1);
  // The unsaved changes of one are no further product.
  const state = after(page(1, ids), keep('item/5', { name: 'Five' }));
  expect(select.hasFewProducts(state)).toBe(hasFew);
  const found = { ...page(1, [5]), meta: { page: 1, isNarrowed: true } };
  expect(select.hasFewProducts(after(found))).toBe(false);
});

test('a product that comes again keeps its place and takes the newer record', () => {
  const state = after(page(1, [30, 9, 20]), page(2, [9, 4]));
  const list = select.getProductItemsNew(state);
  expect(list.map(({ id, name }) => [id, name])).toEqual([
    [30, 'page 1'],
    [9, 'page 2'],
    [20, 'page 1'],
    [4, 'page 2'],
  ]);
});

test('a product that comes again unchanged stays the same, so that its row isn’t drawn anew', () => {
  const details = () => ({ items: [{ id: 3, statistics: { orders: 4 }, images: [{ id: 1, path: 'a' }] }] });
  const held = after(answer(PRODUCTS_FETCH_ALL, details(), { page: 1 }));
  const again = { products: products(held.products, answer(PRODUCTS_FETCH_ALL, details(), { page: 1 })) };
  expect(select.getProductById(again as RootState, 3)).toBe(select.getProductById(held, 3));
});

test('a list answer without products or counts changes none', () => {
  const held = after(page(1, [3], { pages: 4, availability_confirmation_quantity: 7 }));
  const later = { products: products(held.products, { type: fulfilled(PRODUCTS_FETCH_ALL) }) } as RootState;
  expect(later.products.list.items).toBe(held.products.list.items);
  expect(select.getProductsListPages(later)).toBe(4);
  expect(select.getProductsAvailabilityConfirmationQuantity(later)).toBe(7);
  const zero = after(page(1, [3], { availability_confirmation_quantity: 0 }));
  expect(select.getProductsAvailabilityConfirmationQuantity(zero)).toBe(3);
});

test('only a saved product loses fillings and production time by not carrying them', () => {
  const cake = { id: 3, filling: ['Cherry'], production_time: { val: '2', measure: 9 } };
  const held = answer(PRODUCTS_CHANGE_STATUS, cake);
  expect(select.getProductById(after(held, answer(PRODUCTS_CHANGE_STATUS, { id: 3 })), 3)).toMatchObject({
    filling: ['Cherry'],
    production_time: { val: '2' },
  });
  const saved = select.getProductById(
    after(held, answer(PRODUCTS_UPDATE_ITEM_NEW, { id: 3, filling: [] })),
    3,
  );
  expect(saved.filling ?? []).toEqual([]);
  expect(saved).not.toHaveProperty('production_time');
});

test('stock answers name products by text, too, and hide one that is sold out', () => {
  const soldOut = { availability_count: 0, catalog_availability: { available: false }, video: [] };
  const state = after(
    page(1, [3, 4]),
    answer(PRODUCTS_CHANGE_STATUS, { id: 3, hide: true, video: { url: 'a' } }),
    answer(PRODUCTS_UPDATE_AVAILABILITY, { id: '3', ...soldOut }),
    answer(PRODUCTS_LIST_CONFIRM_AVAILABILITY, { 4: 1700000000, 99: 1 }),
  );
  expect(select.getProductById(state, 3)).toMatchObject({
    id: 3,
    availability_count: '0',
    status: false,
    video: { url: 'a' },
    name: 'page 1',
  });
  expect(select.getProductById(state, 4)).toMatchObject({
    need_confirmation: false,
    confirmation_ts: 1700000000,
  });
  expect(select.getProductItemsNew(state)).toHaveLength(2);
});

test('the fields of the form stay only for the type of product that they describe', () => {
  const ask = (type: number, productID?: number) => ({
    type: pending(PRODUCTS_FROM_FIELD_GROUPS_FETCH),
    meta: { type, productType: 1, productID },
  });
  const fields = answer(PRODUCTS_FROM_FIELD_GROUPS_FETCH, { fields: { consist: {} } });
  const seen = (...actions: AppAction[]) => Object.keys(select.getNewProductsFormFields(after(...actions)));
  expect(seen(ask(1), fields, ask(1))).toEqual(['consist']);
  expect(seen(ask(1), fields, ask(2))).toEqual([]);
  // They also tell which places in the shop are free for that very product.
  expect(seen(ask(1, 5), fields, ask(1, 5))).toEqual(['consist']);
  expect(seen(ask(1, 5), fields, ask(1, 6))).toEqual([]);
  expect(seen(ask(1), fields, answer(PRODUCTS_CREATE_ITEM_NEW, 7))).toEqual([]);
});

test('the same page of rent offers comes in once', () => {
  const first = answer(PRODUCTS_RENT, { items: [{ id: 1 }] });
  const next = answer(PRODUCTS_RENT_FETCH_ADDITIONAL, { items: [{ id: 2 }] }, { offset: 1 });
  expect(select.getProductsRentData(after(first, next, next)).items).toEqual([{ id: 1 }, { id: 2 }]);
});

test('a star takes nothing away from a product that somebody looks at', () => {
  const whole = answer(PRODUCTS_ONE_PRODUCT_FETCH, { id: 3, description: 'Roses', volume: { val: '2' } });
  const starred = answer(PRODUCTS_CHANGE_STARRED, { id: 3, name: 'Bouquet', starred: 1 });
  expect(select.getProductById(after(whole, starred), 3)).toMatchObject({
    ...{ isFull: true, description: 'Roses', volume: { val: '2' }, starred: true, name: 'Bouquet' },
  });
});

test('what a list has brought since makes an item less than whole: a form asks for it anew', () => {
  const whole = answer(PRODUCTS_ONE_PRODUCT_FETCH, { id: 3, name: 'Old', video: { url: 'a' } });
  const refused = {
    type: rejected(PRODUCTS_ONE_PRODUCT_FETCH),
    payload: { data: { status: 0, errors: [{ msg: 'Not now' }] } },
    meta: { productID: 3 },
  };
  const state = after(whole, refused, page(1, [3]), page(2, [4]));
  const { isFull, name, video } = select.getProductById(state, 3);
  expect([isFull, name, video]).toEqual([false, 'page 1', undefined]);
});

test('what was asked for before a change of a product says nothing of it', () => {
  const at = (action: AppAction, asked: number, answered: number) => ({
    ...action,
    turn: { asked, answered },
  });
  const hidden = at(answer(PRODUCTS_CHANGE_STATUS, { id: 3, hide: false, name: 'new' }), 2, 3);
  const state = after(at(page(1, [3, 4]), 0, 1), hidden, at(page(1, [4, 3]), 1, 4));
  expect(select.getProductItemsNew(state).map(({ id, name }) => [id, name])).toEqual([
    [4, 'page 1'],
    [3, 'new'],
  ]);
  const later = { products: products(state.products, at(page(1, [3]), 5, 6)) } as RootState;
  expect(select.getProductById(later, 3).name).toBe('page 1');

  const read = (name: string) => answer(PRODUCTS_ONE_PRODUCT_FETCH, { id: 3, name });
  expect(select.getProductById(after(at(read('new'), 2, 3), at(read('old'), 1, 4)), 3).name).toBe('new');
});

test('the whole product of a stock answer is read like any other', () => {
  const whole = { id: 3, type: '101', range_group_id: '1', availability_count: '0', consist: [], video: [] };
  const state = after(
    answer(PRODUCTS_CHANGE_STATUS, { id: 3, description: 'Roses', consist: [{ name: 'Rose' }] }),
    answer(PRODUCTS_UPDATE_AVAILABILITY, whole),
  );
  expect(select.getProductById(state, 3)).toMatchObject({
    ...{ type: 101, group: 1, availability_count: '0', description: 'Roses', isFull: true },
    consist: [{ name: 'Rose' }],
  });
});

test('an answer without a list empties the suggestions', () => {
  const state = after(answer(PRODUCTS_FORM_CONSIST_LIST_FETCH, [{ id: 1 }, { id: 2 }, { id: 3 }]));
  expect(select.getNewProductsFormConsistList(state)).toEqual([{ id: 1 }, { id: 2 }]);
  expect(after(answer(PRODUCTS_FORM_CONSIST_LIST_FETCH)).products.newProductForm.consistList).toEqual([]);
});

const add = (field: string, value: unknown, shouldReplaceArray = false) => ({
  type: PRODUCTS_FORM_ADD_FIELD_VALUE,
  payload: { field, value, shouldReplaceArray },
});

test('a form opens with the product and what was just added to it', () => {
  const added = { path: 'new.jpg', mime: 'image/jpeg' };
  const state = after(
    answer(PRODUCTS_CHANGE_STATUS, {
      id: 3,
      range_group_id: 1,
      type: 1,
      images: [{ id: 8, path: 'old.jpg' }],
    }),
    form.setProductEditForm({ group: 2, type: 201, product_type: 2 }),
    add('images', added),
    add('video', { path: 'v.mp4' }),
  );
  const opened = select.getNewProductFormFieldsInfo(state, 3);
  expect(opened).toMatchObject({
    id: 3,
    images: [{ id: 8 }, added],
    video: { path: 'v.mp4' },
    group: 2,
    type: 201,
    product_type: 2,
  });
  // Rows and forms read it on every change of the store.
  expect(select.getNewProductFormFieldsInfo({ ...state }, 3)).toBe(opened);
  expect(select.getNewProductFormFieldsInfo(state)).toMatchObject({ images: [added] });
  expect(select.getNewProductFormFieldsInfo(state, 77, true)).toEqual({});
});

test('leaving a form keeps only what kind of product it is', () => {
  const state = after(
    form.setProductEditForm({ group: 2, type: 201, name: 'x' }),
    add('images', { path: 'a' }),
    add('images', [{ path: 'b' }], true),
    form.resetProductsFormToBasic(),
  );
  expect(select.getNewProductsForm(state)).toEqual({ group: 2, type: 201, product_type: 1, images: [] });
});

const keep = (
  subject: string,
  fields: Record<string, unknown>,
  workplace = '1/0',
  held: Record<string, unknown> = {},
) => ({
  type: UNFINISHED_KEEP,
  payload: {
    ...{ workplace, subject },
    touched: Object.fromEntries(
      Object.entries(fields).map(([name, now]) => [name, { was: held[name], now }]),
    ),
  },
});

test('what was begun stands first, and only for its user in its branch', () => {
  const state = after(
    page(1, [5, 3]),
    // Its price has changed at the marketplace since.
    keep('item/5', { name: 'Five', cost: '71' }, '1/0', { name: 'page 1', cost: '37' }),
    keep('item/new/1700000000000', { name: 'New' }),
    keep('item/new/1700000000001', { name: 'Somebody else’s' }, '2/0'),
    keep('item/99', { cost: '4' }),
    keep('chat/5', { text: 'Hello' }),
  );
  const [five, fresh, ...listed] = select.getProductItemsNew(state);
  expect(five).toMatchObject({ id: 5, name: 'Five', isTemporary: true, isReal: true });
  expect(five.cost).toBe(listed[0].cost);
  expect(fresh).toMatchObject({ id: 1700000000000, name: 'New', isReal: false });
  expect(listed.map(({ id, name }) => [id, name])).toEqual([
    [5, 'page 1'],
    [3, 'page 1'],
  ]);
  expect(select.getProductById(state, fresh.id)).toMatchObject({ name: 'New' });
  expect(select.getProductById(state, 99)).toEqual({});
});

test('the introduction to renting stays away once it was left', () => {
  const restore = (rest: object) => rentInitialModal(undefined, { type: REHYDRATE, payload: rest });
  expect([restore({}), restore({ rentInitialModal: false })]).toEqual([true, false]);
  expect(rentInitialModal(true, rentActions.hideRentModal())).toBe(false);
});
