import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { AppState } from 'react-native';
import { Provider } from 'react-redux';

import { timers } from '@/core/time/timers';
import { fetchOrder, fetchOrders, orderCancel } from '@/store/merch/merchActions';
import { PAYMENT_STATUS } from '@/store/merch/merchConstants';
import { getMerchOrderItem } from '@/store/merch/selectors';
import { marketplace } from '@/test/marketplace';
import { openShop } from '@/test/openShop';

import { usePayment } from './usePayment';

jest.mock('@/platform/http', () => jest.requireActual('@/test/marketplace'));

beforeAll(marketplace.start);
afterAll(marketplace.stop);
beforeEach(() => marketplace.control({ reset: true }));

const endpoint = 'merch/getPaymentStatus/';

async function watch(id: number) {
  const store = await openShop();
  await store.dispatch(fetchOrders());
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
  const interval = jest.spyOn(timers, 'startInterval').mockClear();
  const { result, rerender } = renderHook(() => usePayment(id, getMerchOrderItem(store.getState(), id)), {
    wrapper,
  });
  return { store, rerender, result, interval, passMinute: () => act(() => interval.mock.calls[0][2]()) };
}

test('an order can be paid although the first question about it was lost', async () => {
  await marketplace.control({ next: { endpoint, drop: true } });
  const { result, passMinute } = await watch(317);
  expect(result.current).toEqual({ isPaid: false, redirectUrl: '' });

  passMinute();
  await waitFor(() => expect(result.current.redirectUrl).toContain('/payments/'));

  await marketplace.control({ next: { endpoint, refuse: { msg: 'Later' } } });
  passMinute();
  await waitFor(() => expect(result.current).toEqual({ isPaid: false, redirectUrl: '' }));

  await marketplace.control({ next: { endpoint, result: { isPaid: true, redirectUrl: '' } } });
  passMinute();
  await waitFor(() => expect(result.current.isPaid).toBe(true));
});

test('who comes back from paying is not asked to pay again', async () => {
  const listen = jest.spyOn(AppState, 'addEventListener');
  const { result } = await watch(317);
  await waitFor(() => expect(result.current.redirectUrl).toContain('/payments/'));
  await marketplace.control({ next: { endpoint, result: { isPaid: true, redirectUrl: '' } } });
  const change = listen.mock.calls.at(-1)![1];
  act(() => ['background', 'active'].forEach((state) => change(state as 'active')));
  await waitFor(() => expect(result.current.isPaid).toBe(true));
});

test('nobody asks any more whether an order is paid that was cancelled meanwhile', async () => {
  const { store, rerender, result, passMinute } = await watch(317);
  await waitFor(() => expect(result.current.redirectUrl).toContain('/payments/'));
  await store.dispatch(orderCancel(317));
  act(() => rerender(undefined));
  await marketplace.control({ next: { endpoint, result: { isPaid: true, redirectUrl: '' } } });
  passMinute();
  await store.dispatch(fetchOrders());
  expect((await marketplace.control({})).filter((request) => request.endpoint === endpoint)).toHaveLength(1);
});

test('an order that says it is paid offers no payment, though the last look was lost', async () => {
  const { store, rerender, result, passMinute } = await watch(317);
  await waitFor(() => expect(result.current.redirectUrl).toContain('/payments/'));
  const paid = { ...getMerchOrderItem(store.getState(), 317), payment_status: PAYMENT_STATUS.PAID };
  await marketplace.control({ next: { endpoint: 'merch/getOrder/', result: paid } });
  await store.dispatch(fetchOrder(317));
  act(() => rerender(undefined));
  passMinute();
  expect(result.current.isPaid).toBe(true);
});

test.each([
  ['costs nothing', 318],
  ['is paid', 291],
])('nobody asks about an order that %s', async (_what, id) => {
  const { interval } = await watch(id);
  expect(interval).not.toHaveBeenCalled();
});
