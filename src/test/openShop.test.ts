import { isAuthLoggedIn } from '@/store/auth/selectors';
import { marketplace } from '@/test/marketplace';
import { openShop } from '@/test/openShop';

jest.mock('@/platform/http', () => jest.requireActual('@/test/marketplace'));

beforeAll(marketplace.start);
afterAll(marketplace.stop);

test('a store opens against a marketplace of its own', async () => {
  const store = await openShop();
  expect(isAuthLoggedIn(store.getState())).toBe(true);
  expect(await marketplace.received('manager/login/')).toMatchObject({ query: { phone: '34600000001' } });
});
