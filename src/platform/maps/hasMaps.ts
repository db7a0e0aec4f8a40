import { device } from '../device';
import { settings } from '../settings';

/**
 * Whether there is anything to draw. On a phone a map without its key would end the app; the town that a browser draws
 * stands in the stand-in marketplace only.
 */
export const hasMaps = Boolean(device.isBrowser ? settings.apiOrigin : settings.mapKey);
