import { isDevicePlayed } from '../isDevicePlayed';
import { messagingTwin } from './messagingTwin';
import { quietServices } from './quietServices';
import type { Services } from './types';

/** What the services were told, for a test or a curious developer to read in the page. */
interface ServicesRecord {
  lines: string[];
  attributes: Record<string, string>;
  errors: { name?: string; message: string }[];
  events: { name: string; params?: Record<string, unknown> }[];
  crashUser: string | null;
  analyticsUser: string | null;
}

const KEPT_LINES = 500;

const servicesRecord: ServicesRecord = {
  lines: [],
  attributes: {},
  errors: [],
  events: [],
  crashUser: null,
  analyticsUser: null,
};

function keep<T>(list: T[], item: T) {
  list.push(item);
  if (list.length > KEPT_LINES) list.shift();
}

export const FB_SERVICES: Services = {
  FCM: isDevicePlayed ? messagingTwin : quietServices().FCM,
  crashlytics: {
    log: (line) => keep(servicesRecord.lines, line),
    setAttribute: (key, value) => {
      servicesRecord.attributes[key] = value;
    },
    setUserId: (id) => {
      servicesRecord.crashUser = id;
    },
    recordError: (error, name) => keep(servicesRecord.errors, { name, message: error.message }),
  },
  analytics: {
    logEvent: (name, params) => keep(servicesRecord.events, { name, params }),
    setUserId: (id) => {
      servicesRecord.analyticsUser = id;
    },
  },
};

(globalThis as { __services?: ServicesRecord }).__services = servicesRecord;
