import { attribution } from '@/platform/attribution';
import { settings } from '@/platform/settings';
import type { SessionResult } from '@/store/sessionTypes';

/** Reports that a session was opened, once the answer names a shop. */
export function trackSessionEvent(eventToken: string, result: SessionResult | undefined, cluster: string) {
  if (!result?.shop?.id) return;
  attribution.trackEvent(eventToken, {
    shop_id: String(result.shop.id),
    user_id: String(result.m_id),
    cluster: String(cluster),
  });
}

export const EVENTS = settings.attributionEvents;
