import { ORDERS_FETCH_ALL } from '@/core/store/actionTypes';
import { fulfilled } from '@/core/store/reducerToolkit';
import { extractOrders } from '@/store/ordersNew/extractOrders';
import { ordersNew } from '@/store/ordersNew/reducer';
import type { RootState } from '@/store/types';

import { getTomorrowWarning } from './getTomorrowWarning';

afterEach(() => jest.useRealTimers());

const NIGHT = '03:00';
const MORNING = '09:00';

/** What is told at an hour of the phone's own clock, with orders due at these hours of the next day. */
function warnAt(hour: number, minute: number, dueAt: string[], filter = {}) {
  const now = new Date(2026, 4, 5, hour, minute);
  jest.useFakeTimers({ now });
  const orders = dueAt.map((time, index) => ({
    id: index + 1,
    status: 2,
    dt_offset: -now.getTimezoneOffset(),
    dt_type: 2,
    dt_from: `2026-05-06 ${time}:00`,
    dt_to: `2026-05-06 ${time}:00`,
  }));
  const held = ordersNew(undefined, {
    type: fulfilled(ORDERS_FETCH_ALL),
    payload: { extracted: extractOrders(orders) },
    meta: { page: 1 },
  });
  const all = { ...held.filter, day: 0, status: 0, search: '', ...filter };
  return getTomorrowWarning({ ordersNew: { ...held, filter: all } } as RootState);
}

test.each<[string, Parameters<typeof warnAt>, ReturnType<typeof getTomorrowWarning>]>([
  ['by day', [18, 59, [MORNING]], undefined],
  ['from seven in the evening', [19, 0, [MORNING]], 'morning'],
  ['of the night first', [19, 0, [MORNING, NIGHT]], 'night'],
  ['of nothing later', [19, 0, ['15:00']], undefined],
  ['of nothing without orders', [19, 0, []], undefined],
  ['not on the tab of a day', [19, 0, [MORNING], { day: 1 }], undefined],
  ['not with a status chosen', [19, 0, [MORNING], { status: 2 }], undefined],
  ['not in a search', [19, 0, [MORNING], { search: '42' }], undefined],
])('the evening warns of early orders: %s', (_name, evening, warning) => {
  expect(warnAt(...evening)).toBe(warning);
});
