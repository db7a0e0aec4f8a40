import { act, render, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { BgTracking } from '@/app/tracking/BgTracking';
import { PERMISSIONS_GEO_UPDATE } from '@/core/store/actionTypes';
import { locationRecord } from '@/platform/location/playedLocation';
import { fetchOne } from '@/store/ordersNew/orderActions';
import { orderLocationListenerOff, orderLocationListenerOn } from '@/store/ordersNew/orderLocationActions';
import * as settingActions from '@/store/setting/settingActions';
import { marketplace } from '@/test/marketplace';
import { openShop } from '@/test/openShop';

jest.mock('@/platform/http', () => jest.requireActual('@/test/marketplace'));

beforeAll(marketplace.start);
afterAll(marketplace.stop);

/** Its courier has set off. */
const ORDER = { id: 50386, type: 'order' };

const received = async (endpoint: string) => (await marketplace.received(endpoint))?.body;

test('an order under way is followed closely, and only while it is', async () => {
  const store = await openShop();
  await store.dispatch(settingActions.fetchInfo());
  await store.dispatch(fetchOne(ORDER));
  render(
    <Provider store={store as never}>
      <BgTracking />
    </Provider>,
  );
  expect(locationRecord.settings).toBeUndefined();

  act(() => void store.dispatch({ type: PERMISSIONS_GEO_UPDATE, payload: { status: 'granted' } }));
  expect(locationRecord.settings).toMatchObject({ distance: 1000, accuracy: 'low' });
  expect(locationRecord.settings?.notice.message).toMatch('The customer sees it only during a delivery');
  await waitFor(async () => expect(await received('manager/saveLocation/')).toBeTruthy());
  const reported = await received('manager/saveLocation/');

  act(() => void store.dispatch(orderLocationListenerOn(ORDER.id)));
  expect(locationRecord.settings).toMatchObject({ distance: 100, accuracy: 'high' });
  expect(locationRecord.settings?.notice.message).toMatch('will be shared with the customer');
  act(() => locationRecord.moveTo(39.123456, -0.35));
  await waitFor(async () =>
    expect(await received('order/savePosition/')).toMatchObject({
      lat: '39.1235',
      lng: '-0.35',
      order_id: String(ORDER.id),
      timestamp: expect.stringMatching(/^\d{10}$/),
    }),
  );
  expect(await received('manager/saveLocation/')).toEqual(reported);

  act(() => void store.dispatch(orderLocationListenerOff()));
  expect(locationRecord.settings).toMatchObject({ distance: 1000, accuracy: 'low' });
});
