import { sendHttp } from '@/platform/http';
import { notices } from '@/platform/notices';
import { createAppStore } from '@/store/createAppStore';
import { getGeoLocation } from '@/store/geo/selectors';
import { setOrderSmsDelay } from '@/store/ordersNew/contactActions';
import {
  accept,
  fetchOne,
  fetchOneAndNotify,
  noticeNear,
  renewAll,
  startDelivery,
} from '@/store/ordersNew/orderActions';
import { orderSendLocation } from '@/store/ordersNew/orderLocationActions';
import { getOrder } from '@/store/ordersNew/selectors';
import { getOrderSmsDelay } from '@/store/ordersSmsDelay/selectors';
import { sliceReducers } from '@/store/sliceReducers';

jest.mock('@/platform/http', () => ({ sendHttp: jest.fn() }));
jest.mock('@/platform/notices', () => ({ notices: { show: jest.fn(async () => undefined) } }));
jest.mock('@/store/geo/selectors', () => ({ getGeoLocation: jest.fn() }));

const send = jest.mocked(sendHttp);

const answerWith = (body: unknown) =>
  send.mockImplementation(async (config) => ({ data: body, status: 200, config }) as never);

const createStore = () => createAppStore(sliceReducers);

beforeEach(() => {
  jest.clearAllMocks();
  jest.useFakeTimers();
});
afterEach(() => jest.useRealTimers());

const newOrder = (id: number) => ({ id, type: 'crm', functionName: 'test' });

test('new orders that come at once give one notice, for the last of them', async () => {
  const store = createStore();
  send.mockImplementation(async (config) => {
    const id = Number(/order=(\d+)/.exec(config.url)![1]);
    return {
      data: { status: 1, result: { data: { id, type: 'crm', status: 1 } } },
      status: 200,
      config,
    } as never;
  });
  for (const id of [1, 2, 3]) {
    await store.dispatch(fetchOneAndNotify(newOrder(id)));
    jest.advanceTimersByTime(200);
  }
  expect(notices.show).not.toHaveBeenCalled();
  jest.advanceTimersByTime(300);
  expect(notices.show).toHaveBeenCalledTimes(1);
  expect(notices.show).toHaveBeenCalledWith(
    expect.objectContaining({
      message: 'Order №3',
      data: { event: 'order', orderUID: { id: 3, type: 'crm' } },
    }),
  );
  expect(store.getState().ordersNew.items.map(({ id }) => id)).toEqual([3, 2, 1]);

  await store.dispatch(fetchOneAndNotify(newOrder(3)));
  expect(send).toHaveBeenCalledTimes(3);
});

test.each([
  [7, 1, 1],
  [8, 2, 0],
])(
  'order %i with status %i has come before its two messages: it rings %i times',
  async (id, status, times) => {
    answerWith({ status: 1, result: { data: { id, type: 'crm', status } } });
    const store = createStore();
    await store.dispatch(fetchOne({ id }));
    for (const message of [newOrder(id), newOrder(id)]) {
      await store.dispatch(fetchOneAndNotify(message));
      jest.advanceTimersByTime(1000);
    }
    expect(notices.show).toHaveBeenCalledTimes(times);
  },
);

test.each([
  ['stays when its own look is refused once', 1, false, 1],
  ['is another shop’s when that is refused twice', 2, false, 0],
  ['stays when it was accepted in between', 2, true, 1],
])('a new order that the list lacks %s', async (_name, refusals, isAccepted, left) => {
  const store = createStore();
  const order = { id: 1, type: 'crm', status: 1 };
  answerWith({ status: 1, result: { data: order } });
  await store.dispatch(fetchOne(order));
  let isRefused = refusals;
  send.mockImplementation(async (config) => {
    const isLook = config.url.includes('details');
    const data =
      isLook && isRefused-- > 0
        ? { status: 0, errors: [{ msg: 'Not now' }] }
        : { status: 1, result: { items: [], data: isAccepted ? { ...order, status: 2 } : order } };
    return { data, status: 200, config } as never;
  });
  await store.dispatch(renewAll(1, [1], 2));
  await jest.advanceTimersByTimeAsync(1000);
  if (isAccepted) await store.dispatch(accept(order));
  await jest.advanceTimersByTimeAsync(20_000);
  expect(store.getState().ordersNew.items).toHaveLength(left);
});

test('an order whose fetch is refused is not announced', async () => {
  answerWith({ status: 0, errors: [{ msg: 'Gone', hideError: true }] });
  await createStore().dispatch(fetchOneAndNotify(newOrder(1)));
  jest.advanceTimersByTime(1000);
  expect(notices.show).not.toHaveBeenCalled();
});

test('an order whose fetch is lost is announced once it has come, and the app is not offline', async () => {
  answerWith({ status: 1, result: { data: { id: 1, type: 'crm', status: 1 } } });
  send.mockRejectedValueOnce({ message: 'Network Error' });
  const store = createStore();
  void store.dispatch(fetchOneAndNotify(newOrder(1)));
  await jest.advanceTimersByTimeAsync(1000);
  expect(notices.show).not.toHaveBeenCalled();
  expect(store.getState().net.status).not.toBe('offline');
  await jest.advanceTimersByTimeAsync(2000);
  expect(notices.show).toHaveBeenCalledTimes(1);
});

test('the training order is answered without the server', async () => {
  const store = createStore();
  const uid = { id: 113311, type: 'fake_order' };
  await store.dispatch(fetchOne(uid));
  expect(getOrder(store.getState(), uid)).toMatchObject({ inAppStatus: 'new', mainProducts: [] });
  await store.dispatch(accept(uid));
  expect(getOrder(store.getState(), uid)?.inAppStatus).toBe('accepted');
  expect(send).not.toHaveBeenCalled();
});

test('nothing goes out without an id, a position or a courier on the way', async () => {
  const store = createStore();
  answerWith({ status: 1, result: { data: { id: 1, type: 'crm', status: 4, courier_left: 0 } } });
  await store.dispatch(fetchOne({ id: 0, type: '' }));
  expect(send).not.toHaveBeenCalled();
  await store.dispatch(fetchOne({ id: 1 }));
  expect(send.mock.calls[0][0].url).toContain('order=1&order_type=&');
  await store.dispatch(orderSendLocation({ lat: 1, lng: 1, timestamp: 1 }, 1));
  await store.dispatch(orderSendLocation({ lat: 0, lng: 1, timestamp: 1 }, 1));
  expect(send).toHaveBeenCalledTimes(1);
});

test('before the first position no coordinates are sent', async () => {
  const store = createStore();
  answerWith({ status: 1 });
  jest.mocked(getGeoLocation).mockReturnValue(undefined as never);
  await store.dispatch(noticeNear({ id: 1, type: 'crm' }));
  await store.dispatch(startDelivery({ id: 1, type: 'crm' }, 11));
  expect(send.mock.calls.map(([{ data }]) => data)).toEqual([
    '',
    'order=1&order_type=crm&type=11&courier_left=1',
  ]);
});

test('after a message the next one waits five minutes', () => {
  const store = createStore();
  store.dispatch(setOrderSmsDelay({ id: 1, type: '' }, 1000));
  store.dispatch(setOrderSmsDelay({ id: 2, type: '' }, 0));
  expect([1, 2, 3].map((id) => getOrderSmsDelay(store.getState(), id))).toEqual([1300, 0, 0]);
});
