import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';

import type { ControlOrder } from '../../../marketplace/control';
import { dialogs } from '@/platform/dialogs';
import { fetchOne } from '@/store/ordersNew/orderActions';
import { getOrder } from '@/store/ordersNew/selectors';
import { marketplace } from '@/test/marketplace';
import { openShop } from '@/test/openShop';
import { PullUp, usePullUp } from '@/ui/windows/PullUp';

import { OpenOrder } from './OpenOrder';
import { complete } from './orderSteps';
import { useOrderSteps } from './useOrderSteps';

jest.mock('@/platform/http', () => jest.requireActual('@/test/marketplace'));
jest.mock('@/core/navigation/useAppNavigation', () => ({
  useAppNavigation: () => ({ navigate: jest.fn() }),
}));

beforeAll(marketplace.start);
afterAll(marketplace.stop);
afterEach(() => jest.restoreAllMocks());

const WITH_COURIER_SERVICE = 50416;
const WITHOUT = 50415;

/** The steps of an order on screen, and whether the sheet that offers the marketplace's courier has opened. */
async function openOrder(id: number, isOpen = () => true) {
  await marketplace.control({ reset: true });
  const store = await openShop();
  await store.dispatch(fetchOne({ id }));
  const { uid } = getOrder(store.getState(), { id })!;
  const wrapper = ({ children }: { children: ReactNode }) => (
    <Provider store={store}>
      <PullUp.Provider>
        <OpenOrder value={isOpen}>{children}</OpenOrder>
      </PullUp.Provider>
    </Provider>
  );
  const ignore = () => undefined;
  const { result } = renderHook(() => ({ steps: useOrderSteps(uid, ignore), pullUp: usePullUp() }), {
    wrapper,
  });
  return {
    steps: result.current.steps,
    finish: () => result.current.steps.take(complete({ uid }, 0)),
    status: () => getOrder(store.getState(), uid)?.inAppStatus,
    isOffered: () => result.current.pullUp.isVisible(PullUp.UID.ACCEPT_WITH_QV_DELIVERY),
  };
}

const endpoint = 'order/updateStatus/';
const isLeft = () => false;

test.each<
  [string, number, ControlOrder, (() => boolean) | undefined, { status: string; isOffered: boolean }]
>([
  ['with the courier service', WITH_COURIER_SERVICE, {}, undefined, { status: 'accepted', isOffered: true }],
  ['without it', WITHOUT, {}, undefined, { status: 'accepted', isOffered: false }],
  [
    'refused by the marketplace',
    WITH_COURIER_SERVICE,
    { next: { endpoint, refuse: { msg: 'Taken' } } },
    undefined,
    { status: 'new', isOffered: true },
  ],
  [
    'lost again and again',
    WITH_COURIER_SERVICE,
    { next: { endpoint, drop: true, times: 3 } },
    undefined,
    { status: 'new', isOffered: false },
  ],
  [
    'answered after the user has left',
    WITH_COURIER_SERVICE,
    {},
    isLeft,
    { status: 'accepted', isOffered: false },
  ],
])('an acceptance %s', async (_name, id, plan, isOpen, expected) => {
  const order = await openOrder(id, isOpen);
  await marketplace.control(plan);
  await act(order.steps.acceptDefault);
  expect({ status: order.status(), isOffered: order.isOffered() }).toEqual(expected);
});

test('whoever accepts an order that has gone to another shop meanwhile is not left waiting', async () => {
  const { steps } = await openOrder(WITHOUT);
  const alert = jest.spyOn(dialogs, 'alert').mockImplementation();
  await marketplace.control({ next: { endpoint, drop: true } });
  await marketplace.control({
    next: { endpoint: 'order/details/', times: 9, refuse: { msg: 'Not with your shop any more' } },
  });
  await act(() => steps.acceptDefault());
  expect(alert).toHaveBeenCalledTimes(1);
});

const countSent = async () =>
  (await marketplace.control({})).filter((request) => request.endpoint === endpoint).length;

test('a second tap sends nothing, and nothing follows on it', async () => {
  const { finish } = await openOrder(WITHOUT);
  const [first, second] = await act(() => Promise.all([finish(), finish()]));
  expect([Boolean(first), second]).toEqual([true, undefined]);
  expect(await countSent()).toBe(1);
});

test.each<[string, ControlOrder['next'], string]>([
  ['refused', { endpoint, refuse: { msg: 'Closed on Sundays' } }, 'Closed on Sundays'],
  ['answered by a broken server', { endpoint, http: 503, times: 3 }, 'Something went wrong'],
  ['lost again and again', { endpoint, drop: true, times: 3 }, 'Something went wrong'],
])('a step that was %s says so, and can be repeated at once', async (_name, next, message) => {
  const { finish } = await openOrder(WITHOUT);
  const alert = jest.spyOn(dialogs, 'alert').mockImplementation();
  await marketplace.control({ next });
  await act(() => finish());
  expect(alert.mock.calls.map(([, text]) => text)).toEqual([expect.stringContaining(message)]);
  const before = await countSent();
  const [again, secondTap] = await act(() => Promise.all([finish(), finish()]));
  expect([again?.status, secondTap]).toEqual(['done', undefined]);
  expect(await countSent()).toBe(before + 1);
});
