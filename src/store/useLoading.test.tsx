import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';

import { fetchAll as fetchFinances } from '@/store/financeNew/financeActions';
import { fetchOne } from '@/store/ordersNew/orderActions';
import { useLoading } from '@/store/useLoading';
import { marketplace } from '@/test/marketplace';
import { openShop } from '@/test/openShop';

jest.mock('@/platform/http', () => jest.requireActual('@/test/marketplace'));

beforeAll(marketplace.start);
afterAll(marketplace.stop);

const endpoint = 'order/details/';
const countSent = async () =>
  (await marketplace.control({})).filter((request) => request.endpoint === endpoint).length;

test('something is loaded each time it comes into view, not when the request is worded otherwise', async () => {
  await marketplace.control({ reset: true });
  const store = await openShop();
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
  const { rerender, result } = renderHook(
    ({ type, when }: { type: string; when: boolean }) => useLoading(fetchOne({ id: 50415, type }), { when }),
    { initialProps: { type: '', when: true }, wrapper },
  );
  await waitFor(async () => expect(await countSent()).toBe(1));
  rerender({ type: 'crm-usual', when: true });
  expect(await countSent()).toBe(1);

  await marketplace.control({ next: { endpoint, drop: true } });
  for (const when of [false, true]) rerender({ type: 'crm-usual', when });
  await waitFor(() => expect(result.current.hasFailed).toBe(true));
  expect(await countSent()).toBe(2);

  act(() => void result.current.retry());
  expect(result.current.hasFailed).toBe(false);
  await waitFor(async () => expect(await countSent()).toBe(3));
});

test('a screen that finds nothing to ask for, or whose question somebody else asks again, has not failed', async () => {
  await marketplace.control({ reset: true });
  const store = await openShop();
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
  const nothing = renderHook(() => useLoading(fetchOne({ id: 0 })), { wrapper });
  const finances = renderHook(() => useLoading(fetchFinances()), { wrapper });
  await act(async () => void (await store.dispatch(fetchFinances())));
  for (const { result } of [nothing, finances]) {
    await waitFor(() => expect(result.current).toMatchObject({ isLoading: false, hasFailed: false }));
  }
});
