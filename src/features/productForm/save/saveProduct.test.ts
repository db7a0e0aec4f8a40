import { didSucceed } from '@/core/request/envelope';
import { dialogs } from '@/platform/dialogs';
import { fetchAll } from '@/store/products/productActions';
import { addTemporary } from '@/store/products/productFormActions';
import {
  getNewProductsFormFieldGroups,
  getNewProductsFormFields,
  getProductById,
  getProductItemsNew,
} from '@/store/products/selectors';
import type { ProductForm, UnheardCreation } from '@/store/products/types';
import * as shopAddressActions from '@/store/shop/shopAddressActions';
import { freshShop } from '@/test/freshShop';
import { marketplace } from '@/test/marketplace';

import { fetchProductForm } from '../form/fetchProductForm';
import type { FormSubject } from '../form/FormSubject';
import { saveProduct } from './saveProduct';

jest.mock('@/platform/http', () => jest.requireActual('@/test/marketplace'));

const ADD_ON = { group: 0, type: 0, product_type: 3, images: [] };
const BOUQUET = { group: 1, type: 101, product_type: 1, images: [] };
const CARD = { name: 'Greeting card', cost: '3,5', availability_count: '2' };
const PEONIES = 5031;

const shop = freshShop();
const drafts = () => shop.read((state) => state.productDrafts);
const lastDialog = () => dialogs.getQueue().at(-1);

beforeEach(async () => {
  dialogs.getQueue().forEach(({ id }) => dialogs.close(id));
  await shop.dispatch(shopAddressActions.fetch());
  await shop.dispatch(fetchAll());
});

async function save(
  initialFormData: ProductForm,
  values: Record<string, unknown>,
  { isOpen = true, ...more }: Partial<FormSubject> & { isOpen?: boolean } = {},
) {
  const subject = {
    ...{ editMode: false, isTemporary: false, isAddOn: false, initialFormData, groups: [], fields: {} },
    ...more,
  };
  await shop.dispatch(fetchProductForm(subject));
  const described = {
    ...subject,
    groups: shop.read(getNewProductsFormFieldGroups),
    fields: shop.read(getNewProductsFormFields),
  };
  const sending = saveProduct({
    values,
    subject: described,
    onProgress() {},
    isOpen: () => isOpen,
    sent: { unheard: initialFormData.unheard as UnheardCreation | undefined },
  });
  return didSucceed(await shop.dispatch(sending).catch(() => undefined));
}

test('an add-on item is created, though its type is 0', async () => {
  expect(await save(ADD_ON, CARD)).toBe(true);
  await shop.dispatch(fetchAll());
  expect(shop.read(getProductItemsNew)[0]).toMatchObject({ name: 'Greeting card', product_type: 3 });
});

test('changes go to the product, with the photos that stay', async () => {
  const product = shop.read((state) => getProductById(state, PEONIES));
  const kept = product.images!.slice(1, 3);
  const values = { ...product, name: 'White peonies', images: kept };
  expect(await save(product as unknown as ProductForm, values, { editMode: true, productID: PEONIES })).toBe(
    true,
  );
  const saved = shop.read((state) => getProductById(state, PEONIES));
  expect(saved).toMatchObject({ name: 'White peonies', images: kept });
});

test('a draft goes once the server has the product, not before', async () => {
  shop.dispatch(addTemporary({ ...BOUQUET, name: 'R' }));
  const [draft] = drafts();
  const subject = { editMode: true, isTemporary: true, productID: draft.id };
  expect(await save(draft, { ...CARD, name: 'R' }, subject)).toBe(false);
  expect(lastDialog()?.message).toBe('Give the item a name');
  expect(drafts()).toHaveLength(1);
  expect(await save(draft, CARD, subject)).toBe(true);
  expect(drafts()).toHaveLength(0);
});

test.each([
  ['refused', { refuse: { msg: 'Not today' } }],
  ['lost', { drop: true }],
])('what was %s after the user had left waits as a draft', async (_how, plan) => {
  await marketplace.control({ next: { endpoint: 'product/createRange/', ...plan } });
  expect(await save(BOUQUET, CARD, { isOpen: false })).toBe(false);
  expect(drafts()).toMatchObject([{ ...CARD, type: 101, isReal: false }]);
});

test('what was created without an answer is found when its draft is finished', async () => {
  const isCard = ({ name }: { name?: string }) => name === CARD.name;
  const endpoint = 'product/createRange/';
  await marketplace.control({ next: { endpoint, hold: true } });
  const sending = save(ADD_ON, CARD, { isOpen: false });
  const hasCome = async () =>
    (await marketplace.control({})).some((request) => request.endpoint === endpoint);
  while (!(await hasCome())) await new Promise((resolve) => setTimeout(resolve, 20));
  // Meanwhile it is kept, should the app end, and nobody can open it.
  expect(drafts()).toMatchObject([CARD]);
  expect(shop.read(getProductItemsNew).filter(isCard)).toHaveLength(0);
  await marketplace.control({ gone: true, release: endpoint });
  expect(await sending).toBe(false);
  await marketplace.control({ gone: false });

  const [draft] = drafts();
  const subject = { editMode: true, isTemporary: true, productID: draft.id };
  expect(await save(draft, { ...draft, cost: '4' }, subject)).toBe(true);
  await shop.dispatch(fetchAll());
  expect(shop.read(getProductItemsNew).filter(isCard)).toMatchObject([{ cost: '4' }]);
});

test('a change that was refused after the user had left still knows its product', async () => {
  const product = shop.read((state) => getProductById(state, PEONIES)) as unknown as ProductForm;
  await marketplace.control({ next: { endpoint: 'product/updateRange/', refuse: { msg: 'Not today' } } });
  await save(product, { ...product, name: 'White' }, { editMode: true, productID: PEONIES, isOpen: false });
  expect(drafts()).toMatchObject([{ id: PEONIES, isReal: true, name: 'White' }]);
  const [draft] = drafts();
  await save(draft, draft, {
    editMode: true,
    isTemporary: true,
    productID: PEONIES,
  });
  expect(drafts()).toHaveLength(0);
  expect(shop.read((state) => getProductById(state, PEONIES)).name).toBe('White');
});
