import {
  AUTH_CHECK,
  ORDERS_FETCH_ALL,
  ORDERS_FETCH_ONE,
  ORDERS_FETCH_RECEIVER_PHONE,
  ORDERS_PRODUCT_QR_ADD,
  ORDERS_PROMO_SEND,
  ORDERS_REMOVE,
  ORDERS_STATUS_SAVE,
} from '@/core/store/actionTypes';
import { fulfilled, pending, rejected } from '@/core/store/reducerToolkit';
import type { AppAction, RecordID } from '@/core/store/types';
import { openOrders } from '@/store/ordersNew/openOrders';
import { createNewsMiddleware } from '@/core/request/newsMiddleware';
import { createOrderExtractMiddleware } from '@/store/ordersNew/orderExtractMiddleware';
import { filterByDay, filterByImportant, filterByStatus, search } from '@/store/ordersNew/orderFilterActions';
import {
  clientReview,
  orderDetails,
  ordersPage,
  receiverPhone,
  statusChange,
} from '@/store/ordersNew/orderRequests';
import type { RawOrder } from '@/store/ordersNew/orderTypes';
import { ordersNew } from '@/store/ordersNew/reducer';
import { areOrdersCounted } from '@/store/ordersNew/selectors';
import { courierChoice } from '@/store/staff/staffRequests';
import type { RootState } from '@/store/types';
import { answerTo } from '@/test/answerTo';

type OrdersNewState = RootState['ordersNew'];

const start = ordersNew(undefined, { type: '' });

const looks = jest.fn((_of: string, _id: RecordID) => ({ type: 'look' }));
beforeEach(() => looks.mockClear());

/** Takes actions the way of the chain: measured by the latest news, through the extraction, into the slice. */
function open(state: OrdersNewState) {
  let current = state;
  const store = { getState: () => current, dispatch: jest.fn() };
  const extract = createOrderExtractMiddleware<OrdersNewState>(({ items }) => items)(store);
  const measure = createNewsMiddleware<OrdersNewState>(looks as never)(store);
  const pass = measure(extract((action) => (current = ordersNew(current, action))));
  return (action: AppAction) => {
    pass(action);
    return current;
  };
}
const take = (state: OrdersNewState, ...actions: AppAction[]): OrdersNewState =>
  actions.map(open(state)).at(-1) ?? state;

const refusal = (type: string, error?: unknown): AppAction => ({
  type: rejected(type),
  payload: { data: { status: 0, ...(error ? { errors: [error] } : {}) }, config: {} },
});

const raw = (id: number, more: RawOrder = {}): RawOrder => ({
  id,
  type: 'crm',
  status: 2,
  info: '',
  ...more,
});
const page = (number: number, ...items: RawOrder[]) => answerTo(ordersPage, { items }, { page: number });
const one = (order: RawOrder, meta?: { forceOrder: boolean }) =>
  answerTo(orderDetails, { data: order }, meta);
const ids = (state: OrdersNewState) => state.items.map(({ id }) => id);

test('pages follow each other, and an order that comes again stays one', () => {
  const two = take(start, page(1, raw(1), raw(2)), page(2, raw(2, { info: 'changed' }), raw(3)));
  expect(ids(two)).toEqual([1, 2, 3]);
  expect(two.items[1].shopComment).toBe('changed');
  expect(ids(take(two, page(1, raw(3))))).toEqual([3]);
  expect(ids(take(two, page(1)))).toEqual([]);
  // An answer without a list says nothing.
  expect(take(two, answerTo(ordersPage, null, { page: 1 })).items).toBe(two.items);
});

test('an order on screen outlasts a list that lacks it', () => {
  const close = openOrders.add(7);
  const reloaded = take(start, one(raw(7)), page(1, raw(1)));
  expect(ids(reloaded)).toEqual([1, 7]);
  expect(ids(take(reloaded, page(1)))).toEqual([7]);
  close();
  expect(ids(take(reloaded, page(1, raw(1))))).toEqual([1]);
});

test('a change of one order leaves every other record the same object', () => {
  const list = Array.from({ length: 50 }, (_, index) => raw(index + 1));
  const before = take(start, page(1, ...list));
  const after = take(before, one(raw(7, { status: 4 })));
  expect(after.items.filter((order, index) => order !== before.items[index])).toMatchObject([
    { id: 7, status: 4 },
  ]);

  const again = take(
    after,
    page(
      1,
      ...list.map((order) =>
        order.id === 9 ? raw(9, { status: 3 }) : raw(Number(order.id), order.id === 7 ? { status: 4 } : {}),
      ),
    ),
  );
  expect(again.items.filter((order, index) => order !== after.items[index])).toMatchObject([{ id: 9 }]);
  expect(take(again, one(raw(9, { status: 3 })))).toEqual(again);
  expect(take(again, one(raw(9, { status: 3 }))).items).toBe(again.items);
});

test('an order that comes unchanged still knows how long it has', () => {
  const list = page(1, raw(1, { dt_from: '2026-05-06 10:00:00', dt_offset: 120 }), raw(2));
  const pass = open(start);
  jest.useFakeTimers({ now: Date.UTC(2026, 4, 5, 9) });
  const seen = [list, list].map((action) => {
    const { items } = pass(action);
    jest.advanceTimersByTime(24 * 60 * 60 * 1000);
    return items.map(({ isDeliveryToday }) => isDeliveryToday);
  });
  jest.useRealTimers();
  expect(seen).toEqual([
    [false, undefined],
    [true, undefined],
  ]);
});

test('an answer with an order is whole: what it lacks is gone, as are fetched phones', () => {
  const given = raw(1, { courier: { id: 103 }, courier_left: 1 });
  const held = take(
    start,
    page(1, given),
    answerTo(receiverPhone, '34600', { orderUID: { id: 1, type: '' } }),
  );
  expect(held.items[0]).toMatchObject({ courierID: 103, receiverPhone: '34600' });
  for (const answer of [one(raw(1)), answerTo(statusChange, { order: { data: raw(1) } })]) {
    const [order] = take(held, answer).items;
    expect(order).not.toHaveProperty('courierID');
    expect(order.receiverPhone).toBe('');
  }
});

test('an announced new order goes on top, any other unknown one to the end', () => {
  const list = take(start, page(1, raw(1)));
  const added = take(
    list,
    one(raw(2, { status: 1 }), { forceOrder: true }),
    one(raw(3), { forceOrder: true }),
    answerTo(courierChoice, { order: { data: raw(4) } }),
  );
  expect(ids(added)).toEqual([2, 1, 3, 4]);
  expect(ids(take(added, { type: ORDERS_REMOVE, payload: { id: '2', type: '' } }))).toEqual([2, 1, 3, 4]);
  expect(ids(take(added, { type: ORDERS_REMOVE, payload: { id: 2, type: '' } }))).toEqual([1, 3, 4]);
});

test('answers without an order change nothing', () => {
  const list = take(start, page(1, raw(1)));
  const empty = [
    answerTo(statusChange, {}),
    answerTo(statusChange, { data: [] }),
    answerTo(statusChange, null),
    { type: fulfilled(ORDERS_FETCH_ONE) },
    { type: fulfilled(ORDERS_PRODUCT_QR_ADD) },
    { type: fulfilled(ORDERS_FETCH_RECEIVER_PHONE) },
  ];
  for (const action of empty) expect(take(list, action).items).toBe(list.items);
});

test('a customer’s review brings the order’s reviews and not the order', () => {
  const reviews = { sender: { id: 3, type: 'sender' } };
  const state = take(start, answerTo(clientReview, raw(5, { reviews })));
  expect(state.items).toEqual([]);
  expect(state.reviews.items[5]).toMatchObject([{ id: 3 }]);
});

test.each<[string, AppAction[], Partial<OrdersNewState['filter']>]>([
  ['another day keeps the rest', [filterByStatus(3), filterByDay(2)], { day: 2, status: 3 }],
  [
    'the important day starts anew',
    [filterByStatus(3), filterByDay(-1)],
    { day: -1, status: 0, important: 'important' },
  ],
  [
    'leaving it does so too',
    [filterByDay(-1), filterByImportant('expired'), filterByDay(0)],
    { day: 0, important: '' },
  ],
  [
    'choosing it again keeps the sub-filter',
    [filterByDay(-1), filterByImportant('expired'), filterByDay(-1)],
    { important: 'expired' },
  ],
  [
    'a search looks everywhere',
    [filterByDay(-1), search('50')],
    { day: 0, status: 0, important: '', search: '50' },
  ],
])('filter: %s', (_name, actions, expected) => {
  expect(take(start, ...actions).filter).toMatchObject(expected);
});

test('the first page starts the count of pages anew, and a session being opened counts as loading', () => {
  const list = take(
    start,
    answerTo(ordersPage, { items: [raw(2)], pages: '3', total: { new: 1 } }, { page: 1 }),
  );
  expect(list).toMatchObject({ pages: 3, listCounters: { new: 1, all: 0 } });
  expect(take(list, { type: pending(ORDERS_FETCH_ALL), meta: { page: 1 } }).pages).toBe(1);
  expect(take(list, { type: pending(AUTH_CHECK) }).fetchStatus.isLoading).toBe(true);
});

test.each([null, undefined, []])(
  'without counts, which may be %j, the orders are there all the same',
  (total) => {
    const list = take(start, answerTo(ordersPage, { items: [raw(2)], total }, { page: 1 }));
    expect(ids(list)).toEqual([2]);
    expect(areOrdersCounted({ ordersNew: list } as RootState)).toBe(false);
  },
);

const asked = (from: number, to: number, action: AppAction) => ({
  ...action,
  turn: { asked: from, answered: to },
});
const sent = (from: number, to: number, order: RawOrder) => ({
  ...answerTo(statusChange, { data: order }),
  turn: { asked: from, answered: to, isOfChange: true },
});
const gone = (turn: number, id: number) => ({
  ...asked(turn, turn, { type: ORDERS_REMOVE, payload: { id } }),
  news: { of: 'order', ids: () => [id], isGone: true },
});

test.each<[string, AppAction[], string[], number[]]>([
  [
    'a list from before a change',
    [sent(2, 3, raw(1, { info: 'new' })), asked(1, 4, page(1, raw(1)))],
    ['new'],
    [1],
  ],
  [
    'a look from before a later one',
    [asked(2, 3, one(raw(1, { info: 'new' }))), asked(1, 4, one(raw(1)))],
    ['new'],
    [],
  ],
  [
    'a change that a look has overtaken',
    [asked(2, 3, one(raw(1, { info: 'new' }))), sent(1, 4, raw(1))],
    ['new'],
    [1],
  ],
  ['a list from before the order was taken away', [gone(2, 1), asked(1, 3, page(1, raw(1)))], [], []],
  ['a look that was asked for later', [gone(1, 1), asked(2, 3, one(raw(1, { info: 'back' })))], ['back'], []],
  [
    'a change from before a list that lacks the order',
    [asked(1, 2, page(1, raw(1))), asked(4, 5, page(1)), sent(3, 6, raw(1))],
    [],
    [1],
  ],
])('%s never brings the older state back', (_name, actions, comments, lookedAt) => {
  const { items } = take(start, ...actions);
  expect(items.map(({ shopComment }) => shopComment)).toEqual(comments);
  expect(looks.mock.calls).toEqual(lookedAt.map((id) => ['order', id]));
});

test('a list that comes late drops no order that was heard of since it was asked for', () => {
  const announced = one(raw(7, { status: 1 }), { forceOrder: true });
  expect(ids(take(start, asked(2, 3, announced), asked(1, 4, page(1, raw(1)))))).toEqual([7, 1]);
  expect(ids(take(start, asked(1, 2, announced), asked(3, 4, page(1, raw(1)))))).toEqual([1]);
});

test('a wrong key of the postal service shows until the next try', () => {
  const wrong = take(start, refusal(ORDERS_STATUS_SAVE, { code: '15' }));
  expect(wrong.cdekToken.isValid).toBe(false);
  expect(take(wrong, refusal(ORDERS_STATUS_SAVE, { code: 3 })).cdekToken.isValid).toBe(false);
  expect(take(wrong, { type: pending(ORDERS_STATUS_SAVE) }).cdekToken.isValid).toBe(true);
});

test('a refused promo code says why', () => {
  const refused = take(start, refusal(ORDERS_PROMO_SEND, { msg: 'Too much' }));
  expect(refused.promo.errorText).toBe('Too much');
  expect(take(refused, refusal(ORDERS_PROMO_SEND)).promo.errorText).toBe('Too much');
  expect(take(refused, { type: pending(ORDERS_PROMO_SEND) }).promo.errorText).toBe('');
});
