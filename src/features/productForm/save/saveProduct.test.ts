import { REHYDRATE, UNFINISHED_KEEP } from '@/core/store/actionTypes';
import { dialogs } from '@/platform/dialogs';
import { resume, send } from '@/store/changes/changeActions';
import { KEPT_CHANGES } from '@/store/changes/keptChanges';
import { getDrafts, nameWork } from '@/store/productDrafts/productDrafts';
import { fetchAll } from '@/store/products/productActions';
import {
  getNewProductsFormFieldGroups,
  getNewProductsFormFields,
  getProductById,
  getProductItemsNew,
} from '@/store/products/selectors';
import type { ProductForm, ShownProduct } from '@/store/products/types';
import * as shopAddressActions from '@/store/shop/shopAddressActions';
import { freshShop } from '@/test/freshShop';
import { marketplace } from '@/test/marketplace';
import { peonies } from '@/test/peonies';
import { until } from '@/test/until';

import { fetchProductForm } from '../form/fetchProductForm';
import type { FormSubject } from '../form/FormSubject';
import { readHeld } from '../form/openForm';
import { keepWork } from './keepWork';
import { productChange } from './productChange';
import { saveProduct } from './saveProduct';

jest.mock('@/platform/http', () => jest.requireActual('@/test/marketplace'));

const ADD_ON = { group: 0, type: 0, product_type: 3, images: [] };
const BOUQUET = { group: 1, type: 101, product_type: 1, images: [] };
const CARD = { name: 'Greeting card', cost: '3,5', availability_count: '2' };
const PEONIES = 5031;

const shop = freshShop();
const drafts = () => shop.read(getDrafts);
const lastDialog = () => dialogs.getQueue().at(-1);

beforeEach(async () => {
  dialogs.getQueue().forEach(({ id }) => dialogs.close(id));
  await shop.dispatch(shopAddressActions.fetch());
  await shop.dispatch(fetchAll());
});

const CREATION = 'product/createRange/';
const NEW = 1700000000000;

/** Types the values into the form of a new product, or into that of one that the shop has, and saves it. */
async function save(
  initialFormData: ProductForm,
  values: Record<string, unknown>,
  productID?: number,
  draft = NEW,
) {
  const subject: FormSubject = {
    ...{ productID, editMode: !!productID, isTemporary: false, isAddOn: false, initialFormData },
    ...{ work: nameWork(productID ?? draft, !productID), held: {}, groups: [], fields: {} },
  };
  await shop.dispatch(fetchProductForm(subject));
  const groups = shop.read(getNewProductsFormFieldGroups);
  const fields = shop.read(getNewProductsFormFields);
  const held = productID ? readHeld(fields, initialFormData as ShownProduct) : {};
  const described = { ...subject, groups, fields, held };
  shop.dispatch(keepWork(described, values));
  const sending = saveProduct({ values: { ...held, ...values }, subject: described, onProgress() {} });
  await shop.dispatch(sending).catch(() => undefined);
}

const listCards = async () => {
  await shop.dispatch(fetchAll());
  return shop.read(getProductItemsNew).filter(({ name }) => name === CARD.name);
};

test('an add-on item is created, though its type is 0', async () => {
  await save(ADD_ON, CARD);
  expect(await listCards()).toMatchObject([{ cost: '3.5', product_type: 3 }]);
});

test('changes go to the product, with the photos that stay', async () => {
  const product = shop.read((state) => getProductById(state, PEONIES));
  const kept = product.images!.slice(1, 3);
  await save(product as unknown as ProductForm, { ...product, name: 'White peonies', images: kept }, PEONIES);
  const saved = shop.read((state) => getProductById(state, PEONIES));
  expect(saved).toMatchObject({ name: 'White peonies', images: kept });
});

test('what was emptied stays empty, also after the next change', async () => {
  const read = () => shop.read((state) => getProductById(state, PEONIES)) as unknown as ProductForm;
  await save(read(), { ...read(), is_delivery_post: true }, PEONIES);
  expect(read().is_delivery_post).toBe(true);
  await save(read(), { ...read(), is_delivery_post: false, width: { val: '', measure: 1 } }, PEONIES);
  await save(read(), { ...read(), cost: '30' }, PEONIES);
  expect([read().cost, read().is_delivery_post, read().width]).toEqual(['30', undefined, undefined]);
});

test('a draft goes once the server has the product, not before', async () => {
  await save(BOUQUET, { ...CARD, name: 'R' });
  expect(lastDialog()?.message).toBe('Give the item a name');
  expect(drafts()).toMatchObject([{ name: 'R', type: 101, isReal: false }]);
  await save(BOUQUET, CARD);
  expect(drafts()).toHaveLength(0);
});

test('what was created without an answer is found, and not created twice', async () => {
  await marketplace.control({ next: { endpoint: CREATION, hold: true } });
  const sending = save(ADD_ON, CARD);
  await until(() => marketplace.received(CREATION));
  // Meanwhile it is kept, should the app end, and nobody can open it.
  expect(drafts()).toMatchObject([CARD]);
  expect(shop.read(getProductItemsNew).filter(({ name }) => name === CARD.name)).toHaveLength(0);
  const { changes, unfinished } = shop.read((state) => state);
  await marketplace.control({ gone: true, release: CREATION });
  await marketplace.control({ gone: false });
  await sending;
  expect(drafts()).toHaveLength(0);
  expect(await listCards()).toHaveLength(1);

  // The same when the app was ended at that moment.
  await shop.enterAs('director');
  shop.dispatch({ type: REHYDRATE, payload: { changes } });
  for (const [workplace, subjects] of Object.entries(unfinished)) {
    for (const [subject, touched] of Object.entries(subjects)) {
      shop.dispatch({ type: UNFINISHED_KEEP, payload: { workplace, subject, touched } });
    }
  }
  expect(drafts()).toHaveLength(1);
  shop.dispatch(resume(KEPT_CHANGES));
  await until(() => drafts().length === 0);
  await shop.dispatch(shopAddressActions.fetch());
  expect(await listCards()).toHaveLength(1);
});

test('of two drafts that are alike the second waits for the first, and stays when it is not created', async () => {
  await marketplace.control({ next: { endpoint: CREATION, hold: true } });
  const first = save(ADD_ON, CARD);
  await until(() => marketplace.received(CREATION));
  await marketplace.control({ next: { endpoint: CREATION, drop: true } });
  const second = save(ADD_ON, CARD, undefined, NEW + 1);
  await until(() => drafts().length === 2);
  await marketplace.control({ release: CREATION });
  await Promise.all([first, second]);
  expect(drafts()).toMatchObject([CARD]);
  // The draft stands beside the item.
  expect(await listCards()).toHaveLength(2);
});

test('a change whose answer is lost is saved when the marketplace holds all of it, and only then', async () => {
  const endpoint = 'product/updateRange/';
  const read = () => shop.read((state) => getProductById(state, PEONIES)) as unknown as ProductForm;
  const photo = { path: 'file:///peony.jpg', mime: 'image/jpeg' };
  const changes = [
    { cost: '31,5', is_delivery_post: true },
    { images: [photo, ...read().images.slice(2)], is_delivery_post: false, width: { val: '', measure: 1 } },
    {
      consist: [
        { name: 'Peony', quantity: '9', measure: 3 },
        { name: '', quantity: '', measure: 3 },
      ],
    },
  ];
  for (const change of changes) {
    await marketplace.control({ next: { endpoint, lose: true } });
    await save(read(), change, PEONIES);
    expect([dialogs.getQueue(), drafts()]).toEqual([[], []]);
  }
  expect(read()).toMatchObject({ cost: '31.5', consist: [{ name: 'Peony' }] });

  await marketplace.control({ next: { endpoint, drop: true, times: 3 } });
  const images = [photo, ...read().images.slice(1)];
  await save(read(), { images }, PEONIES);
  expect(dialogs.getQueue()).toHaveLength(1);
  expect(drafts()).toMatchObject([{ images }]);
});

test('a change that was refused waits at its product, as far as it was changed', async () => {
  const product = shop.read((state) => getProductById(state, PEONIES)) as unknown as ProductForm;
  await marketplace.control({ next: { endpoint: 'product/updateRange/', refuse: { msg: 'Not today' } } });
  await save(product, { name: 'White' }, PEONIES);
  expect(lastDialog()?.message).toBe('Not today');
  // Its form asks for it, too.
  const endpoint = 'product/shopProductInfo/';
  await marketplace.control({ next: { endpoint, times: 2, refuse: { msg: 'Gone' } } });
  await save(product, { name: 'White' }, PEONIES);
  expect(lastDialog()?.message).toBe('Gone');
  expect(drafts()).toMatchObject([{ id: PEONIES, isReal: true, name: 'White' }]);
  expect(drafts()[0].type).toBeUndefined();
  await save(product, { ...product, name: 'White' }, PEONIES);
  expect(drafts()).toHaveLength(0);
  expect(shop.read((state) => getProductById(state, PEONIES)).name).toBe('White');
});

test('a phone that wakes up hours after a press takes no film away', async () => {
  await shop.dispatch(peonies.open());
  const change = peonies.change(shop.read(getNewProductsFormFields), {});
  const saving = shop.dispatch(send(productChange, { ...change, videoData: { type: 'remove' } }));
  const { now } = Date;
  const clock = jest.spyOn(Date, 'now').mockImplementation(() => now() + 5 * 60 * 60_000);
  expect(await saving).toEqual({ status: 'notDone' });
  clock.mockRestore();
  expect(await marketplace.received('product/deleteVideo/')).toBeUndefined();
});
