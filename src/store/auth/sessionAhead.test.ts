import { waitFor } from '@testing-library/react-native';
import { AppState } from 'react-native';

import * as sessionAhead from '@/store/auth/sessionAhead';
import { freshShop } from '@/test/freshShop';
import { marketplace } from '@/test/marketplace';

jest.mock('@/platform/http', () => jest.requireActual('@/test/marketplace'));

const shop = freshShop();

const START = ['setting/init/', 'manager/checkAccess/', 'order/'];

async function asked() {
  const requests = await marketplace.control({});
  return requests.map(({ endpoint }) => endpoint).filter((endpoint) => START.includes(endpoint));
}

test.each([
  ['active', START],
  ['background', ['setting/init/', 'manager/checkAccess/']],
] as const)('a start while the app is %s asks for each thing once', async (state, requests) => {
  Object.assign(AppState, { currentState: state });
  await shop.dispatch(sessionAhead.begin());
  // The first screen goes on from there.
  await shop.dispatch(sessionAhead.check());
  await waitFor(async () => expect(await asked()).toEqual(requests));
});
