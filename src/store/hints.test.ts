import AsyncStorage from '@react-native-async-storage/async-storage';

import { AUTH_CHECK, AUTH_LOGIN, ORDERS_STATUS_SAVE } from '@/core/store/actionTypes';
import { fulfilled } from '@/core/store/reducerToolkit';
import { dialogs } from '@/platform/dialogs';
import { sendHttp } from '@/platform/http';
import { isAuthReady } from '@/store/auth/selectors';
import { send } from '@/store/changes/changeActions';
import { createAppStore } from '@/store/createAppStore';
import { hide } from '@/store/late/lateActions';
import { isLateHidden } from '@/store/late/selectors';
import { limitRaise } from '@/store/ordersLimit/limitRaise';
import { hideLimitModalForDay, increaseLimit } from '@/store/ordersLimit/ordersLimitActions';
import { getOrdersLimit, isOrdersLimitHidden } from '@/store/ordersLimit/selectors';
import { sliceReducers } from '@/store/sliceReducers';
import { update } from '@/store/training/trainingActions';

jest.mock('@/platform/http', () => ({ sendHttp: jest.fn() }));

const answer = (type: string, result: unknown) => ({
  type: fulfilled(type),
  payload: { data: { status: 1, result }, config: {} },
});

/** A store as it stands after a start with these slices on the device. */
async function restart(stored: Record<string, unknown> = {}) {
  const slices = Object.entries(stored).map(([key, value]) => [key, JSON.stringify(value)]);
  await AsyncStorage.setItem('root', JSON.stringify(Object.fromEntries(slices)));
  const store = createAppStore(sliceReducers);
  while (!isAuthReady(store.getState())) await new Promise((resolve) => setTimeout(resolve, 5));
  return store;
}

test('a restart brings back what the user has put away, and nothing that the server decides', async () => {
  const today = Math.floor(Date.now() / 1000);
  const store = await restart({
    late: [1],
    floristAppointBlock: [2],
    ordersSmsDelay: { 3: 4 },
    productPhotoHint: { shouldShowPreview: false },
    training: { showFirstOrderHelper: false },
    ordersLimit: { limit: { value: 0 }, wasHidden: today },
    qvDelivery: { isOnlyQVDelivery: true, isForcedModalShowed: true },
  });
  expect(store.getState()).toMatchObject({
    late: [1],
    floristAppointBlock: [2],
    ordersSmsDelay: { 3: 4 },
    productPhotoHint: { shouldShowPreview: false },
    training: { showFirstOrderHelper: false, showFaqHelper: true },
    ordersLimit: { limit: { value: 9999 }, wasHidden: today },
    qvDelivery: { isOnlyQVDelivery: false, isForcedModalShowed: true },
  });
});

test('a limit that was stored without having been put away does not come back', async () => {
  const store = await restart({ ordersLimit: { limit: { value: 0 }, wasHidden: 1 } });
  expect(getOrdersLimit(store.getState())).toBe(9999);
});

test('a notice that was put away is forgotten once its order has left the shop', async () => {
  const store = await restart();
  for (const id of [1, 2, 2]) store.dispatch(hide({ id, type: 'crm' }));
  expect(store.getState().late).toEqual([1, 2]);
  store.dispatch(answer(AUTH_CHECK, { orders: { actual: [{ id: '2' }] } }));
  expect([1, 2].map((id) => isLateHidden(store.getState(), { id }))).toEqual([false, true]);
  expect(isLateHidden(store.getState(), undefined)).toBe(false);
  store.dispatch(answer(AUTH_LOGIN, { orders: { actual: [] } }));
  expect(store.getState().late).toEqual([]);
});

test('the limit follows the server, and grows on demand', async () => {
  const store = await restart();
  store.dispatch(answer(AUTH_LOGIN, { limits: '15' }));
  store.dispatch(answer(ORDERS_STATUS_SAVE, { limits: 0 }));
  expect(getOrdersLimit(store.getState())).toBe(0);

  jest
    .mocked(sendHttp)
    .mockResolvedValueOnce({ data: { status: 0, errors: [{ hideError: true }] }, config: {} } as never);
  await store.dispatch(increaseLimit());
  expect(getOrdersLimit(store.getState())).toBe(0);
});

test('a raised limit is told to the user', async () => {
  const store = await restart();
  jest
    .mocked(sendHttp)
    .mockResolvedValueOnce({ data: { status: 1, result: { value: 5 } }, config: {} } as never);
  await store.dispatch(send(limitRaise, undefined));
  expect(getOrdersLimit(store.getState())).toBe(5);
  expect(dialogs.getQueue()).toMatchObject([{ title: 'Your order limit has been increased by 5 orders' }]);
});

test('the limit’s notice stays away until the day ends', async () => {
  const store = await restart();
  expect(isOrdersLimitHidden(store.getState())).toBe(false);
  store.dispatch(hideLimitModalForDay());
  expect(isOrdersLimitHidden(store.getState())).toBe(true);
});

test('a hint that was seen is gone, unknown ones change nothing', async () => {
  const store = await restart();
  const before = store.getState().training;
  store.dispatch(update('productHintIndex'));
  store.dispatch(update('constructor'));
  expect(store.getState().training).toBe(before);
  store.dispatch(update('showFaqHelper'));
  expect(store.getState().training).toEqual({ ...before, showFaqHelper: false });
});
