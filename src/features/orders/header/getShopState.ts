import { getShopModeration, isShopBanned, isShopClosed } from '@/store/shop/selectors';
import type { RootState } from '@/store/types';

/** How the shop stands for its customers, who see only an open one. */
export function getShopState(state: RootState): 'is_closed' | 'on_moderation' | 'banned' | 'is_open' {
  if (isShopClosed(state)) return 'is_closed';
  if (getShopModeration(state).onModeration) return 'on_moderation';
  return isShopBanned(state) ? 'banned' : 'is_open';
}
