import { settings } from './settings';

const run = globalThis as { __REAL_DEVICE__?: boolean };

/**
 * Whether the page plays a phone: a position in Valencia, permissions that grant themselves, notices within the page.
 * Only a build that talks to the stand-in marketplace does, for `npm start` and the tests; what is made up never
 * reaches the real one. A page may ask for what its browser really has, which serves the journeys about that.
 */
export const isDevicePlayed = Boolean(settings.apiOrigin) && !run.__REAL_DEVICE__;
