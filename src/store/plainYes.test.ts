import { didSucceed } from '@/core/request/envelope';
import { send } from '@/store/changes/changeActions';
import { fetchAll as fetchFinance } from '@/store/financeNew/financeActions';
import { methodChoice } from '@/store/financeNew/payoutMethodChanges';
import { getFinanceChosen } from '@/store/financeNew/selectors';
import { increaseLimit } from '@/store/ordersLimit/ordersLimitActions';
import { getOrdersLimit } from '@/store/ordersLimit/selectors';
import { changeProductStarred, fetchAll } from '@/store/products/productActions';
import { getProductById } from '@/store/products/selectors';
import * as shopActions from '@/store/shop/shopActions';
import { getShopName } from '@/store/shop/selectors';
import {
  fetchThematicCategories,
  removeThematicCategories,
} from '@/store/thematicCategories/thematicCategoriesActions';
import { getThematicCategoriesItems } from '@/store/thematicCategories/selectors';
import type { AppThunk, RootState } from '@/store/types';
import { fetchUserRemove } from '@/store/userNew/userActions';
import { freshShop } from '@/test/freshShop';
import { marketplace } from '@/test/marketplace';

jest.mock('@/platform/http', () => jest.requireActual('@/test/marketplace'));

const shop = freshShop();
const PEONIES = 5031;

beforeEach(async () => {
  await shop.dispatch(shopActions.fetch());
  await shop.dispatch(fetchFinance());
  await shop.dispatch(fetchAll());
  await shop.dispatch(fetchThematicCategories());
  await marketplace.control({ dialect: true });
});

test.each<[string, () => unknown, (state: RootState) => unknown, unknown]>([
  ['a star', () => changeProductStarred(PEONIES, 1), (state) => getProductById(state, PEONIES).starred, true],
  [
    'a removed category',
    () => removeThematicCategories(2),
    (state) => getThematicCategoriesItems(state).map(({ id }) => id),
    [1, 3],
  ],
  ['a name', () => shopActions.nameAndRefCodeUpdate({ name: 'Fern & Co' }), getShopName, 'Fern & Co'],
  ['a raised limit', () => increaseLimit(), getOrdersLimit, 30],
])('%s shows when the marketplace says no more than yes', async (_name, change, read, expected) => {
  expect(didSucceed(await shop.dispatch(change() as AppThunk<Promise<object>>))).toBe(true);
  expect(shop.read(read)).toEqual(expected);
});

test('a choice is done when the marketplace says no more than yes, and shows then', async () => {
  expect(await shop.dispatch(send(methodChoice, 'paypal'))).toEqual({ status: 'done' });
  expect(shop.read(getFinanceChosen)).toBe('paypal');
});

test('an account that is gone needs no word about it', async () => {
  expect(didSucceed(await shop.dispatch(fetchUserRemove()))).toBe(true);
});
