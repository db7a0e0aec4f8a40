/*
 * Runs the store's product, rent and category thunks against a test marketplace and checks both
 * ends: what a request carried and what its answer left in the state. A test first tells
 * `marketplace.control` how to treat the next request (refuse, hold or drop it), then dispatches,
 * then reads the request through `received` and the state through selectors. The store and the
 * marketplace are renewed before each test, while the dialog queue is not. Work that outlives a
 * dispatched promise, such as a video upload after a save, is waited for with `until`.
 */
import { didSucceed } from '@/core/request/envelope';
import { dialogs } from '@/platform/dialogs';
import { multipart } from '@/platform/http/multipart';
import { send } from '@/store/changes/changeActions';
import type { AppStore } from '@/store/createAppStore';
import * as productActions from '@/store/products/productActions';
import { nameWork } from '@/store/productDrafts/productDrafts';
import { newProduct } from '@/store/products/newProduct';
import * as productFormActions from '@/store/products/productFormActions';
import * as productSavingActions from '@/store/products/productSavingActions';
import { sendVideo, uploadProductVideo } from '@/store/products/productVideo';
import { deleteVideo } from '@/store/products/videoDeletion';
import * as rentActions from '@/store/products/rentActions';
import * as select from '@/store/products/selectors';
import * as shopAddressActions from '@/store/shop/shopAddressActions';
import { getThematicCategoriesItems } from '@/store/thematicCategories/selectors';
import * as categoryActions from '@/store/thematicCategories/thematicCategoriesActions';
import type { AppThunk } from '@/store/types';
import { getTouched, keep } from '@/store/unfinished/unfinishedWork';
import { marketplace } from '@/test/marketplace';
import { openShop } from '@/test/openShop';
import { CARRIED_BY_ALL, ownQuery } from '@/test/ownQuery';
import { until } from '@/test/until';

// Jest lifts this call above the imports, so the store modules get the test marketplace when they
// import the platform's http module. The factory has to load it with `requireActual`, as the
// imported `marketplace` is not ready that early.
jest.mock('@/platform/http', () => jest.requireActual('@/test/marketplace'));

/** Peonies: starred, with a video and six photos. */
const PEONIES = 5031;
/** A vinyl record, sold out and hidden. */
const VINYL = 5018;

let store: AppStore;

/**
 * Reads the state at the moment of the call, so it is called again after a dispatch. An id that is
 * in neither the list nor the drafts gives an empty record, so a missing product looks like one
 * without fields.
 */
const product = (id: number) => select.getProductById(store.getState(), id);

beforeAll(marketplace.start);
afterAll(marketplace.stop);

beforeEach(async () => {
  await marketplace.control({ reset: true });
  store = await openShop();
  // The address has to come before the list: while no city is known, `fetchAll` asks for the
  // groups and not for the products.
  await store.dispatch(shopAddressActions.fetch());
  await store.dispatch(productActions.fetchAll());
  // Drops the requests made by this set-up, so that what a test finds with `received` was sent by
  // the test itself.
  await marketplace.control({ forgetRequests: true });
});

/**
 * Gives undefined when nothing reached the endpoint, which makes a row of the table below fail by
 * comparison instead of by an exception.
 */
async function sent(endpoint: string) {
  const request = await marketplace.received(endpoint);
  if (!request) return undefined;
  const { method, base, query, body } = request;
  // The rows do not name the shared parameters, so their presence is checked here.
  // `arrayContaining` leaves room for the request's own ones.
  expect(Object.keys(query)).toEqual(expect.arrayContaining(CARRIED_BY_ALL));
  return [method, base, ownQuery(query), body];
}

/**
 * The entries of `request` stand in the order that `sent` returns: method, base, own query, body.
 * Changing a product's status, for example, expects the id and the status in both of the last two.
 */
type Row = [endpoint: string, send: () => unknown, request: unknown[]];

const a = productActions;
const f = productFormActions;
/**
 * Characters with a meaning of their own in queries and form bodies, and one outside ASCII.
 * Without encoding, `&` would start another parameter and `#` would end the query, so the text
 * would not arrive whole.
 */
const text = 'A&B=#1+ü';

// The calls are wrapped in functions because `store` is set in `beforeEach`, after this table has
// been built. Numbers are expected as text, 7 as '7', since queries and bodies carry text.
test.each<Row>([
  ['product/shopProductInfo/', () => a.fetchOneProductInfo(7), ['POST', 'main', { product_id: '7' }, {}]],
  [
    'product/updatestatus/',
    () => a.changeProductStatus(7, 0),
    ['POST', 'main', { product_id: '7', status: '0' }, { product_id: '7', status: '0' }],
  ],
  [
    'product/updateStarred/',
    () => a.changeProductStarred(7, 1),
    ['POST', 'main', { product_id: '7', starred: '1' }, { product_id: '7', starred: '1' }],
  ],
  [
    'product/updateAvailabilityCount/',
    () => a.updateAvailability(7, '3'),
    ['POST', 'main', { id: '7' }, { availability_count: '3' }],
  ],
  [
    'product/ConfirmAvailability/',
    () => a.confirmListAvailability(['7', '8']),
    ['POST', 'main', {}, { ids: '["7","8"]' }],
  ],
  ['product/delete/', () => a.deleteProduct(7), ['POST', 'main', {}, { product_id: '7' }]],
  ['range/group/', () => a.fetchGroupsAndTypes(), ['POST', 'second', {}, {}]],
  ['range/group/', () => a.fetchAllGroupsAndTypes(), ['POST', 'second', { all_groups: 'true' }, {}]],
  [
    'range/typeProperties/',
    () => f.fetchProductsFormGroupsFields(0, 3, 7),
    ['POST', 'main', { type: '0', product_type: '3', product_id: '7' }, {}],
  ],
  [
    'product/searchReferenceByGroupName/',
    () => f.fetchProductsFormConsistList(text),
    ['POST', 'main', { item: text }, {}],
  ],
  [
    'range/autocomplete/',
    () => f.fetchProductFormFillingList(text, 401),
    ['GET', 'second', { str: text, type: '401', property: '45' }, {}],
  ],
  ['product/canGenerateDescription/', () => f.productsAIDescCheck(), ['GET', 'second', {}, {}]],
  [
    'product/generateDescription/',
    () => f.productsAIDescGenerate('Bouquet', text),
    ['POST', 'second', {}, { rangeName: 'Bouquet', consist: text }],
  ],
  ['product/deleteVideo/', () => deleteVideo(7), ['POST', 'main', {}, { product_id: '7' }]],
  [
    'distribution/rent/',
    () => rentActions.fetchRentData(),
    ['POST', 'main', { offset: '0', limit: '15' }, {}],
  ],
  [
    'distribution/rent/',
    () => rentActions.fetchRentAdditional('2', 15),
    ['POST', 'main', { offset: '15', limit: '15', filter: '2' }, {}],
  ],
  ['distribution/rentProduct/', () => rentActions.rentProduct(3), ['POST', 'main', {}, { id: '3' }]],
  ['shopCategory/list/', () => categoryActions.fetchThematicCategories(), ['POST', 'main', {}, {}]],
  [
    'shopCategory/create/',
    () => categoryActions.createThematicCategories(text),
    ['POST', 'main', {}, { name: text }],
  ],
  [
    'shopCategory/update/',
    () => categoryActions.updateThematicCategories(text, 2),
    ['POST', 'main', { id: '2' }, { name: text }],
  ],
  [
    'shopCategory/delete/',
    () => categoryActions.removeThematicCategories(2),
    ['POST', 'main', { id: '2' }, {}],
  ],
])('%s arrives as it should', async (endpoint, create, request) => {
  await store.dispatch(create() as AppThunk<Promise<unknown>>);
  expect(await sent(endpoint)).toEqual(request);
});

test('the list is asked for by order, and by search or else by filters', async () => {
  const ask = async (...args: Parameters<typeof a.fetchAll>) => {
    await store.dispatch(a.fetchAll(...args));
    // Takes out the parameters of the app and the session, whose values the test does not know;
    // `lang` stays and is part of `order` below.
    const {
      partner_id: _app,
      hash: _hash,
      token: _token,
      m_id: _id,
      ...query
    } = (await marketplace.received('product/products/'))!.query;
    return query;
  };
  const order = { lang: 'en', page: '2', order_by: 'rating', order_direction: 'asc' };
  const sorting = { biggestFirst: false, type: 'rating' };
  expect(await ask(2, sorting, ['inStock', 'starred'])).toEqual({
    ...order,
    filters: ['inStock', 'starred'],
  });
  // The same filters are passed again, but a search takes their place in the request.
  expect(await ask(2, sorting, ['inStock', 'starred'], 'rosé & co')).toEqual({
    ...order,
    search: 'rosé & co',
  });
  // 'all' cancels the filters beside it: neither it nor 'starred' is sent.
  expect(await ask(2, sorting, ['all', 'starred'])).toEqual(order);
});

test('pages fill the list, and the first one starts it anew', async () => {
  const ids = () => select.getProductItemsNew(store.getState()).map(({ id }) => id);
  // `beforeEach` has already loaded page one, so this is its order of ids.
  const first = ids();
  expect(first).toHaveLength(15);
  await store.dispatch(a.fetchAll(2));
  expect(ids()).toHaveLength(30);
  // Page two goes behind page one, 15 and 15 making 30, and asking for page one again cuts the
  // list back to 15.
  expect(ids().slice(0, 15)).toEqual(first);
  await store.dispatch(a.fetchAll());
  expect(ids()).toEqual(first);
  expect(select.getProductsListPages(store.getState())).toBe(3);
  expect(select.getAvailableProductsFilters(store.getState())[0].value).toBe('all');
  // The groups may still be on their way when `fetchAll` has ended, so they are waited for and not
  // read once.
  await until(() => select.getAllProductGroupsData(store.getState()).isReady);
});

test.each<[string, string, () => unknown, () => unknown]>([
  [
    'an earlier search',
    'product/products/',
    () => a.fetchAll(1, undefined, [], 'bouquet'),
    () => a.fetchAll(1, undefined, [], 'vinyl'),
  ],
  [
    'the form of another type',
    'range/typeProperties/',
    () => f.fetchProductsFormGroupsFields(101, 1),
    () => f.fetchProductsFormGroupsFields(401, 1),
  ],
  [
    'another rent filter',
    'distribution/rent/',
    () => rentActions.fetchRentData(1),
    () => rentActions.fetchRentData(2),
  ],
  ['the list before a deletion', 'product/products/', () => a.fetchAll(), () => a.deleteProduct(PEONIES)],
])('a late answer to %s changes nothing', async (_name, endpoint, ask, askLater) => {
  const send = (create: () => unknown) => store.dispatch(create() as AppThunk<Promise<unknown>>);
  // Must be set before the early request, as it holds the next one to this endpoint.
  await marketplace.control({ next: { endpoint, hold: true } });
  const early = send(ask);
  // The early request has to be the one that is held. If the later one overtook it to the same
  // endpoint, that one would be held and awaiting it would not end.
  await until(() => marketplace.received(endpoint));
  await send(askLater);
  // The loading status is left out of the comparison because the end of the early request may
  // still change it; it is checked by itself at the end.
  const { fetchStatus: _before, ...before } = store.getState().products;
  await marketplace.control({ release: endpoint });
  // Waits until the late answer has been dealt with. Comparing sooner would pass without testing
  // anything.
  await early;
  const { fetchStatus, ...after } = store.getState().products;
  expect(after).toEqual(before);
  expect(fetchStatus.isLoading).toBe(false);
});

test('a list that must be loaded anew stays so until it comes', async () => {
  // The deletion marks the list for sorting anew and the new category asks for a forced refresh,
  // so both marks are set before the load fails.
  await store.dispatch(a.deleteProduct(PEONIES));
  await store.dispatch(categoryActions.createThematicCategories('Sant Jordi'));
  await marketplace.control({ next: { endpoint: 'product/products/', drop: true } });
  await expect(store.dispatch(a.fetchAll())).rejects.toThrow();
  const needs = () => [
    select.getProductsNeedSorting(store.getState()).active,
    select.isProductsShouldForceRefresh(store.getState()),
  ];
  // A failed load clears neither mark; the successful one below clears both.
  expect(needs()).toEqual([true, true]);
  // One dropped connection is not enough to count as being offline.
  expect(store.getState().net.status).not.toBe('offline');
  await store.dispatch(a.fetchAll());
  expect(needs()).toEqual([false, false]);
});

test('a shop without a city asks for the groups only', async () => {
  const fresh = await openShop('34600000009');
  // The marketplace is shared by both stores, so requests made while opening this one are
  // forgotten before the absence of a list request is checked.
  await marketplace.control({ forgetRequests: true });
  await fresh.dispatch(a.fetchAll());
  expect(await marketplace.received('product/products/')).toBeUndefined();
  await until(() => select.getAllProductGroupsData(fresh.getState()).isReady);
});

test('what the shop changes of a product lands in the list', async () => {
  await store.dispatch(a.changeProductStarred(PEONIES, 0));
  expect(product(PEONIES).starred).toBe(false);
  await store.dispatch(a.changeProductStatus(PEONIES, 0));
  // Hiding a product also makes it unavailable in the catalog, without loading the list again.
  expect(product(PEONIES)).toMatchObject({ status: false, catalog_availability: { available: false } });
  await store.dispatch(a.updateAvailability(PEONIES, '0'));
  // The text matters: a 0 as a number would say that there is no stock to count, '0' that the last
  // piece is gone.
  expect(product(PEONIES).availability_count).toBe('0');
  await store.dispatch(a.confirmListAvailability([PEONIES]));
  expect(product(PEONIES).confirmation_ts).toBeGreaterThan(1e9);
  await store.dispatch(a.deleteProduct(PEONIES));
  // After a deletion the list is to be loaded by id, the biggest first.
  expect(select.getProductsNeedSorting(store.getState())).toEqual({
    active: true,
    biggestFirst: true,
    type: 'id',
  });
});

test('opening a product brings it whole, with the fields of its form', async () => {
  await store.dispatch(a.fetchOneProductInfo(VINYL));
  expect(product(VINYL)).toMatchObject({ isFull: true, singer: 'Marta & the Lemon Trees' });
  // Read without waiting, so the promise of `fetchOneProductInfo` has to cover the form's fields
  // as well as the product.
  expect(select.getNewProductsFormFieldGroups(store.getState()).map(({ name }) => name)).toContain('Singer');
  expect(select.getNewProductsFormFields(store.getState())).toHaveProperty('record_studio.field');
});

test('after a failure the form does not show the fields of another type', async () => {
  store.dispatch(f.productsFormAddFieldValue('type', 101));
  await store.dispatch(f.fetchProductsFormGroupsFields(101, 1));
  expect(select.getNewProductsFormFields(store.getState())).toHaveProperty('consist');
  await marketplace.control({ next: { endpoint: 'range/typeProperties/', refuse: {} } });
  await store.dispatch(f.fetchProductsFormGroupsFields(401, 1));
  // The fields of type 101, `consist` among them, are emptied and not left standing under type
  // 401. The refusal itself does not reject the dispatch.
  expect(select.getNewProductsFormFields(store.getState())).toEqual({});
});

/**
 * Structured values travel as JSON text. `file: 0` in the image entry corresponds to the part
 * named '0', which holds the photo.
 */
const FORM = [
  { name: 'name', value: 'Bouquet "Test"' },
  { name: 'cost', value: '40' },
  { name: 'consist', value: '[{"name":"Rose","quantity":"9","measure":3}]' },
  { name: 'images[0]', value: '{"file":0,"image_made_by":1}' },
  { name: '0', file: { uri: 'file:///photo.jpg', type: 'image/jpeg', name: '1' } },
  { name: 'product_type', value: '1' },
  { name: 'range_type_id', value: '101' },
];

const VIDEO = { path: 'file:///clip.mp4', mime: 'video/mp4', size: 1200 };

test('a draft becomes a product, and its video follows', async () => {
  // The second argument tells a new product (true) from one that the server has (false), so equal
  // ids of the two kinds stay apart.
  const work = nameWork(1700000000000, true);
  const fields = { name: 'Bouquet "Test"', cost: '40', video: VIDEO };
  store.dispatch(keep<Record<string, unknown>>(work, fields, {}));
  // Drafts stand before the listed products, so the first row shows whether the draft is still
  // there. Listed products have no `isTemporary` key.
  const isDraft = () => 'isTemporary' in select.getProductItemsNew(store.getState())[0];
  const form = { data: multipart(FORM), work, name: fields.name, cost: fields.cost };

  await marketplace.control({ next: { endpoint: 'product/createRange/', refuse: { msg: 'No price' } } });
  await store.dispatch(send(newProduct, form));
  expect(dialogs.getQueue().at(-1)?.message).toBe('No price');
  expect(isDraft()).toBe(true);
  // The upload needs the id of the created product, so a refused creation must not start one.
  expect(await marketplace.received('product/uploadVideo/')).toBeUndefined();

  await store.dispatch(send(newProduct, form));
  // The promise of `send` may end before the upload does; an empty record of changes says that
  // both are through.
  await until(() => !Object.keys(store.getState().changes).length);
  const upload = await marketplace.received('product/uploadVideo/');
  // The upload names the product that the creation made, which is how the test learns its id. A
  // draft left behind would take the first row below and fail the match.
  const id = Number(upload?.body.product_id);
  await store.dispatch(a.fetchAll());
  expect(select.getProductItemsNew(store.getState())[0]).toMatchObject({
    id,
    name: 'Bouquet "Test"',
    images: [{ path: expect.stringContaining('/files/') }],
    consist: [{ name: 'Rose' }],
    video: { url: expect.stringContaining('/files/') },
  });
});

test('a video marked for removal goes also when the update was refused with the product in the answer', async () => {
  // Makes sure that there is a video to begin with; otherwise the wait at the end would succeed at
  // once.
  expect(product(PEONIES).video).toMatchObject({ moderation_status: 10 });
  // A refusal by its status and errors, yet with the product in `result`. The two messages are
  // shown as one text, joined by a line break.
  const body = { status: 0, result: { id: PEONIES }, errors: [{ msg: ['One', 'Two'] }] };
  await marketplace.control({ next: { endpoint: 'product/updateRange/', body } });
  await store.dispatch(
    productSavingActions.newUpdateProduct({
      data: multipart(FORM),
      productID: PEONIES,
      videoData: { type: 'remove' },
    }),
  );
  expect(select.getNewProductsFormServerErrors(store.getState())).toBe('One\nTwo');
  await until(() => !product(PEONIES).video);
});

test('a product is saved without its video, and the user hears why', async () => {
  await marketplace.control({ next: { endpoint: 'product/uploadVideo/', refuse: { msg: 'Too dark' } } });
  const videoData = { ...VIDEO, type: 'add' as const };
  const form = { data: multipart(FORM), productID: PEONIES, videoData };
  // Saving succeeds although the upload is refused: the result speaks for the product, and the
  // video's failure arrives later as a dialog.
  expect(didSucceed(await store.dispatch(productSavingActions.newUpdateProduct(form)))).toBe(true);
  await until(() => dialogs.getQueue().some(({ message }) => message === 'Too dark'));
  // It waits among the unsaved changes of its product.
  expect(getTouched(store.getState(), nameWork(PEONIES, false)).video.now).toEqual(VIDEO);
});

test('a video whose answer is lost is found at its product, and not called failed', async () => {
  // Dialogs outlive the store of a test, so those of earlier tests are closed to give the empty
  // queue at the end a meaning.
  dialogs.getQueue().forEach(({ id }) => dialogs.close(id));
  const endpoint = 'product/uploadVideo/';
  await marketplace.control({ next: { endpoint, hold: true } });
  // Not awaited, because the answer is held until the release below.
  store.dispatch(sendVideo(PEONIES, VIDEO));
  await until(() => marketplace.received(endpoint));
  // Its product is saved: nothing waits for the user.
  const { length } = select.getProductItemsNew(store.getState());
  // The rows are drafts plus listed products, so equal numbers mean that no draft row is shown
  // while the video is being sent.
  expect(length).toBe(store.getState().products.list.items.size);
  // Releases the held request while the marketplace is gone, so the upload was received but its
  // answer is lost. It has to be back afterwards for the app to find the video at the product.
  await marketplace.control({ gone: true, release: endpoint });
  await marketplace.control({ gone: false });
  await until(() => !Object.keys(store.getState().changes).length);
  expect(getTouched(store.getState(), nameWork(PEONIES, false))).toEqual({});
  expect(dialogs.getQueue()).toEqual([]);
});

test('a video that does not arrive is reported, and the server asked whether it can be reached', async () => {
  await marketplace.control({ forgetRequests: true });
  await marketplace.control({ next: { endpoint: 'product/uploadVideo/', drop: true } });
  const upload = uploadProductVideo({ productID: PEONIES, videoData: VIDEO });
  // The catch is attached at once, so the rejection is handled even if it comes before `ended` is
  // awaited, and it becomes a value to compare.
  const ended = store.dispatch(upload).catch(() => 'failed');
  // Checked without awaiting anything first: the dispatch itself has to mark the upload as
  // running.
  expect(select.getVideoUploadingState(store.getState())).toEqual({
    inProgress: true,
    info: { productID: PEONIES, video: { path: VIDEO.path } },
  });
  expect(await ended).toBe('failed');
  expect(select.getVideoUploadingState(store.getState())).toEqual({ inProgress: false, info: {} });
  await until(() => marketplace.received('manager/checkAccess/'));
  const report = JSON.parse(String((await marketplace.received('misc/reportError/'))?.body.msg));
  expect(report.msg.error).toMatchObject({ productID: PEONIES, file: { size: '1200 bites' } });
});

test('a description is written from the composition, as often as the server allows', async () => {
  await store.dispatch(f.productsAIDescCheck());
  await store.dispatch(f.productsAIDescGenerate('Bouquet', 'Rose 9 pcs'));
  // `generationsNumber` counts the texts made since the last check, hence 1 after one check and
  // one generation.
  expect(select.isProductAiDescData(store.getState())).toEqual({
    description: expect.stringContaining('Rose 9 pcs'),
    countUseChatgptLeft: 4,
    canUseGeneration: true,
    generationsNumber: 1,
  });
});

test('offers for rent come in pages, and a rented one becomes a product', async () => {
  await store.dispatch(rentActions.fetchRentData());
  const rent = () => select.getProductsRentData(store.getState());
  expect(rent()).toMatchObject({ isFull: false, items: { length: 15 } });
  // The offset is the number of offers already held, 15, so the second page continues where the
  // first one ended.
  await store.dispatch(rentActions.fetchRentAdditional('', 15));
  expect(rent().isFull).toBe(true);
  const [{ id }] = rent().items;
  await store.dispatch(rentActions.rentProduct(id));
  const offer = select.getProductRentData(store.getState(), id);
  expect(offer?.rented).toBe(true);
  await store.dispatch(a.fetchAll());
  // The rented offer carries the id of the product made from it, and its title becomes that
  // product's name. The list has to be loaded again before the product can be found there.
  expect(product(offer!.productId!)).toMatchObject({ name: offer?.title, rented: true });
});

test('every change of the themed categories brings the whole list and renews the products', async () => {
  await store.dispatch(categoryActions.createThematicCategories('Sant Jordi'));
  expect(getThematicCategoriesItems(store.getState()).map(({ name }) => name)).toEqual([
    'Fallas',
    "Mother's Day",
    'Wedding season',
    'Sant Jordi',
  ]);
  // Products carry their category, so the loaded list may be out of date. The mark stays until a
  // list has been loaded successfully.
  expect(select.isProductsShouldForceRefresh(store.getState())).toBe(true);
});
