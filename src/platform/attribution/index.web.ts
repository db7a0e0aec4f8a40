import { isDevicePlayed } from '../isDevicePlayed';
import type { Attribution, AttributionConfig } from './types';

/** What the service was told, for a test to read and to steer. */
interface AttributionRecord {
  config?: AttributionConfig;
  events: { token: string; params: Record<string, string> }[];
  adid: string;
}

export const attributionRecord: AttributionRecord = { events: [], adid: isDevicePlayed ? 'browser' : '' };

(globalThis as { __attribution?: AttributionRecord }).__attribution = attributionRecord;

export const attribution: Attribution = {
  start(config) {
    attributionRecord.config = config;
  },
  stop: () => undefined,
  getAdid: async () => attributionRecord.adid,
  getIdfa: async () => '',
  getGoogleAdId: async () => '',
  trackEvent: (token, params) => void attributionRecord.events.push({ token, params }),
  getTrackingStatus: async () => undefined,
  requestTracking: async () => undefined,
};
