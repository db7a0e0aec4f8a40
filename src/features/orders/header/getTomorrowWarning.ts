import { serverClock } from '@/platform/http/serverClock';
import {
  getOrdersFilterDay,
  getOrdersFilterSearch,
  getOrdersFilterStatus,
  hasActiveOrders,
  hasOrdersNextMorning,
  hasOrdersNextNight,
} from '@/store/ordersNew/selectors';
import type { RootState } from '@/store/types';

const EVENING = 19;

/** What to warn of before the shop closes for the night. Whoever has chosen a filter looks for something else. */
export function getTomorrowWarning(state: RootState): 'night' | 'morning' | undefined {
  const isFiltered =
    getOrdersFilterDay(state) !== 0 ||
    getOrdersFilterStatus(state) !== 0 ||
    getOrdersFilterSearch(state) !== '';
  if (isFiltered || !hasActiveOrders(state) || new Date(serverClock.now()).getHours() < EVENING)
    return undefined;
  if (hasOrdersNextNight(state)) return 'night';
  return hasOrdersNextMorning(state) ? 'morning' : undefined;
}
