import { getSchedulePeriods } from '@/store/schedule/selectors';
import { getShopModeration, isShopClosed, isShopLocked } from '@/store/shop/selectors';
import type { RootState } from '@/store/types';

import { hasDays } from './weekPeriods';

/** Whether customers see the shop; "locked" where the shop itself has no say in that, or no hours at all. */
export function describeOpening(state: RootState): 'open' | 'hidden' | 'locked' {
  const { onModeration } = getShopModeration(state);
  if (isShopLocked(state) || onModeration || !hasDays(getSchedulePeriods(state))) return 'locked';
  return isShopClosed(state) ? 'hidden' : 'open';
}
