import { ORDERS_FETCH_ALL } from '@/core/store/actionTypes';
import { fulfilled } from '@/core/store/reducerToolkit';
import * as delivery from '@/store/ordersNew/deliverySelectors';
import { extractOrders } from '@/store/ordersNew/extractOrders';
import type { RawOrder } from '@/store/ordersNew/orderTypes';
import { ordersNew } from '@/store/ordersNew/reducer';
import * as orders from '@/store/ordersNew/selectors';
import type { RootState } from '@/store/types';

// 22:30 at the shop, 20:30 in Greenwich.
beforeEach(() => jest.useFakeTimers({ now: Date.UTC(2026, 4, 5, 20, 30) }));
afterEach(() => jest.useRealTimers());

const stateOf = (...list: RawOrder[]) =>
  ({
    auth: { id: 5 },
    ordersNew: ordersNew(undefined, {
      type: fulfilled(ORDERS_FETCH_ALL),
      payload: { extracted: extractOrders(list) },
      meta: { page: 1 },
    }),
  }) as unknown as RootState;

const raw = (more: RawOrder = {}): RawOrder => ({ id: 42, status: 2, dt_offset: 120, dt_type: 2, ...more });
const uid = { id: 42, type: 'crm' };

test('finds an order by a reference from outside', () => {
  expect(orders.getOrder(stateOf(raw()), { id: '42' })?.id).toBe(42);
  expect(orders.getOrder(stateOf(raw()), undefined)).toBeUndefined();
});

test.each<[RawOrder, string | undefined]>([
  [{ status: 4, courier: { id: '5' } }, 'delivery_current_user'],
  [{ status: 4, courier: { id: 6 } }, 'delivery_other_user'],
  [{ status: 4 }, 'delivery_other_user'],
  [{ status: 1 }, 'new_default'],
])('the screen of %p is %s', (more, expected) => {
  expect(orders.stateOf(orders.getOrder(stateOf(raw(more)), uid)!, 5)).toBe(expected);
});

const today = (from: string, to: string) => ({
  dt_from: `2026-05-05 ${from}:00`,
  dt_to: `2026-05-05 ${to}:00`,
});

test.each<[string, RawOrder, string]>([
  ['a window', today('10:00', '12:00'), '10:00 - 12:00'],
  ['as soon as possible', { ...today('14:21', '23:58'), dt_type: 1 }, '14:25 - 00:00'],
  ['as soon as possible, on the dot', { ...today('14:55', '15:00'), dt_type: 1 }, '14:55 - 15:00'],
  ['to be agreed', { dt_type: 0 }, 'Confirm the delivery time with the recipient'],
  [
    'to be agreed, after noon',
    { dt_type: 0, conform_day_part: '2' },
    'The sender requested delivery in the afternoon, but please confirm the time with the recipient.',
  ],
  ['no time at all', {}, ''],
])('shows %s', (_name, more, expected) => {
  expect(delivery.getOrderTimeAsText(stateOf(raw(more)), uid)).toBe(expected);
});

test('days are those of the order’s place', () => {
  const late = stateOf(raw(today('23:30', '23:45')));
  expect(delivery.getOrderDaysToDelivery(late, uid)).toBe(0);
  expect(delivery.getOrderDayWithTodayInverted(late, uid)).toBe('5 May (today)');
  expect(delivery.getOrderTimeAsTextIntervals(late, uid)).toMatchObject({
    from: '23:30',
    value: '23:3023:45',
  });
  const done = stateOf(raw({ ...today('10:00', '12:00'), status: 3 }));
  expect(delivery.getOrderDayWithTodayInverted(done, uid)).toBe('5 May');
  const tomorrow = stateOf(raw({ dt_from: '2026-05-06 00:10:00' }));
  expect(delivery.getOrderDayWithTodayInverted(tomorrow, uid)).toBe('6 May (tomorrow)');
  expect(delivery.getOrderTimeAsTextIntervals(stateOf(), uid)).toBeNull();
  expect(delivery.getOrderTimeType(stateOf(), uid)).toBe('GENERAL');
});

test.each([
  [{ city_name: 'Valencia' }, 'Valencia'],
  [{ plain_address: 'Main street 1' }, 'Main street 1'],
  [{ city_name: 'Valencia', plain_address: 'Valencia, Main street 1' }, 'Valencia, Main street 1'],
])('the address of %p', (more, expected) => {
  expect(delivery.getOrderAddressFull(stateOf(raw(more)), uid)).toBe(expected);
});

test.each([
  ['a window and an address', { plain_address: 'Main street 1' }, false],
  ['no address', {}, true],
  ['a time to be agreed', { plain_address: 'Main street 1', dt_type: 0 }, true],
])('whether an order with %s has something to confirm', (_name, more, isExpected) => {
  const state = stateOf(raw({ ...today('10:00', '12:00'), ...more }));
  expect(delivery.isOrderAddressOrTimeEmpty(state, uid)).toBe(isExpected);
});

test('what rows read stays the same object for each of many orders', () => {
  const state = stateOf(raw(), raw({ id: 43 }));
  const other = { ...state, ordersNew: { ...state.ordersNew, pages: 5 } } as RootState;
  for (const select of [
    orders.getOrderProductsAndCard,
    orders.getOrderFormulaDetails,
    delivery.getOrderTimeAsTextIntervals,
  ]) {
    const first = select(state, { id: 42 });
    const second = select(state, { id: 43 });
    expect(select(other, { id: 42 })).toBe(first);
    expect(select(other, { id: 43 })).toBe(second);
  }
});

test('tomorrow’s early orders are told from those that are cancelled', () => {
  const early = { dt_from: '2026-05-06 03:00:00' };
  expect(orders.hasOrdersNextNight(stateOf(raw(early)))).toBe(true);
  expect(orders.hasOrdersNextMorning(stateOf(raw(early)))).toBe(false);
  expect(orders.hasOrdersNextNight(stateOf(raw({ ...early, has_client_refuse: 1 })))).toBe(false);
  expect(orders.hasActiveOrders(stateOf(raw({ status: '3' })))).toBe(false);
  expect(orders.hasActiveOrders(stateOf())).toBe(false);
});
