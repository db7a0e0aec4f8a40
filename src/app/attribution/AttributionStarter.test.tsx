import { act, render } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { AttributionStarter } from '@/app/attribution/AttributionStarter';
import { attributionRecord } from '@/platform/attribution/index.web';
import { marketplace } from '@/test/marketplace';
import { openShop } from '@/test/openShop';

jest.mock('@/platform/http', () => jest.requireActual('@/test/marketplace'));

beforeAll(marketplace.start);
afterAll(marketplace.stop);
afterEach(() => jest.useRealTimers());

const reports = async () =>
  (await marketplace.control({})).filter(({ endpoint }) => endpoint === 'manager/addAnalyticsData/');

test('the ids are reported once, as soon as the service knows the device', async () => {
  attributionRecord.adid = '';
  const store = await openShop();
  jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask'] });
  render(
    <Provider store={store as never}>
      <AttributionStarter />
    </Provider>,
  );
  await act(() => jest.advanceTimersByTimeAsync(15_000));
  expect(await reports()).toEqual([]);

  attributionRecord.adid = 'device-7';
  await act(() => jest.advanceTimersByTimeAsync(60_000));
  expect((await reports()).map(({ body }) => body)).toEqual([{ adjust_device_id: 'device-7' }]);
});
