import { AUTH_LOGOUT } from '@/core/store/actionTypes';
import { fulfilled } from '@/core/store/reducerToolkit';
import { freshShop } from '@/test/freshShop';
import { marketplace } from '@/test/marketplace';
import { until } from '@/test/until';

import { saveAboutShop } from './saveAboutShop';

jest.mock('@/platform/http', () => jest.requireActual('@/test/marketplace'));

const shop = freshShop();

test('a shop gets no name that was typed for another one', async () => {
  await marketplace.control({ next: { endpoint: 'shop/', hold: true }, forgetRequests: true });
  const saving = shop.dispatch(saveAboutShop({ name: 'Rosa' }));
  await until(() => marketplace.received('shop/'));
  shop.dispatch({ type: fulfilled(AUTH_LOGOUT) });
  await marketplace.control({ release: 'shop/' });
  await saving;
  expect(await marketplace.received('shop/update/')).toBeUndefined();
});
