import type { DevicePosition } from './types';

const METRES_IN_DEGREE = 111_320;

/** In metres. Good for the short ways that a filter measures. */
export function distanceBetween(from: DevicePosition, to: DevicePosition) {
  const north = to.latitude - from.latitude;
  const east = (to.longitude - from.longitude) * Math.cos((from.latitude * Math.PI) / 180);
  return Math.hypot(north, east) * METRES_IN_DEGREE;
}
