import { dialogs } from '@/platform/dialogs';
import { send } from '@/store/changes/changeActions';
import { itemDeletion } from '@/store/products/itemDeletion';
import { readProduct } from '@/store/products/productActions';
import { countProduct, showProduct } from '@/store/products/productStep';
import { getProductById } from '@/store/products/selectors';
import { freshShop } from '@/test/freshShop';
import { marketplace } from '@/test/marketplace';

jest.mock('@/platform/http', () => jest.requireActual('@/test/marketplace'));

const shop = freshShop();
const PEONIES = 5031;
const product = () => shop.read((state) => getProductById(state, PEONIES));

test('a product shows as customers see it, also when the answer to its change is lost', async () => {
  await shop.dispatch(readProduct(PEONIES));
  await marketplace.control({ next: { endpoint: 'product/updatestatus/', lose: true } });
  await shop.dispatch(showProduct(PEONIES, false));
  await marketplace.control({ next: { endpoint: 'product/updateAvailabilityCount/', lose: true } });
  await shop.dispatch(countProduct(PEONIES, '33'));
  expect(product()).toMatchObject({ status: false, availability_count: '33' });
  expect(dialogs.getQueue()).toEqual([]);

  await marketplace.control({ next: { endpoint: 'product/updatestatus/', drop: true, times: 3 } });
  await shop.dispatch(showProduct(PEONIES, true));
  expect(product().status).toBe(false);
  expect(dialogs.getQueue()).toHaveLength(1);
});

test('a deleted product is not asked for any more', async () => {
  expect(await shop.dispatch(send(itemDeletion, PEONIES))).toEqual({ status: 'done' });
  expect(await marketplace.received('product/shopProductInfo/')).toBeUndefined();
});
