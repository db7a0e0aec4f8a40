import {
  getOrdersFilterDay,
  getOrdersFilterSearch,
  getOrdersFilterStatus,
} from '@/store/ordersNew/selectors';
import { hasFewProducts } from '@/store/products/selectors';
import { isUserCourier } from '@/store/role/selectors';
import { getShopModeration, isNewRegPassed } from '@/store/shop/selectors';
import type { RootState } from '@/store/types';

export type EmptyReason = 'none' | 'courier' | 'search' | 'filters' | 'products' | 'orders';

/** Why the list is empty. A shop that is still registering sees its steps in place of a reason. */
export function getEmptyReason(state: RootState): EmptyReason {
  if (isUserCourier(state)) return 'courier';
  if (!isNewRegPassed(state) || !getShopModeration(state).wasModerationFetched) return 'none';
  if (getOrdersFilterSearch(state)) return 'search';
  if (getOrdersFilterDay(state) !== 0 || getOrdersFilterStatus(state) !== 0) return 'filters';
  return hasFewProducts(state) ? 'products' : 'orders';
}
