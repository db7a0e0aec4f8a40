import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';

import { marketplace } from '@/test/marketplace';
import { openShop } from '@/test/openShop';

import { useOrderLoading } from './useOrderLoading';

let mockIsFocused = true;
jest.mock('@react-navigation/native', () => ({ useIsFocused: () => mockIsFocused }));
jest.mock('@/platform/http', () => jest.requireActual('@/test/marketplace'));

beforeAll(marketplace.start);
afterAll(marketplace.stop);

const endpoint = 'order/details/';
const countSent = async () =>
  (await marketplace.control({})).filter((request) => request.endpoint === endpoint).length;

test('an order is asked for each time it comes into view, not when its type becomes known', async () => {
  await marketplace.control({ reset: true });
  const store = await openShop();
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
  const { rerender, result } = renderHook(
    ({ type }: { type: string }) => useOrderLoading({ id: 50415, type }),
    { initialProps: { type: '' }, wrapper },
  );
  await waitFor(async () => expect(await countSent()).toBe(1));
  rerender({ type: 'crm-usual' });
  expect(await countSent()).toBe(1);

  await marketplace.control({ next: { endpoint, drop: true } });
  for (const isFocused of [false, true]) {
    mockIsFocused = isFocused;
    rerender({ type: 'crm-usual' });
  }
  await waitFor(() => expect(result.current.hasFailed).toBe(true));
  expect(await countSent()).toBe(2);

  act(result.current.retry);
  expect(result.current.hasFailed).toBe(false);
  await waitFor(async () => expect(await countSent()).toBe(3));
});
