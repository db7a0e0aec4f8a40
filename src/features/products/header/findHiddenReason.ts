import { getShopModeration, isShopBanned, isShopClosed } from '@/store/shop/selectors';
import type { RootState } from '@/store/types';

/** Why nobody sees the products: the shop has closed itself, or the marketplace has hidden it. */
export function findHiddenReason(state: RootState): 'self' | 'banned' | undefined {
  const { isModerationFetching, wasModerationFetched, onModeration } = getShopModeration(state);
  if (onModeration || !(isModerationFetching || wasModerationFetched)) return undefined;
  if (isShopClosed(state)) return 'self';
  return isShopBanned(state) ? 'banned' : undefined;
}
