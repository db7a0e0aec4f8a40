import { distanceBetween } from './distanceBetween';
import { positions } from './positions';
import type { BackgroundLocation, DevicePosition, TrackingSettings } from './types';

const LONGEST_WAIT = 15_000;

const read = ({ coords }: GeolocationPosition): DevicePosition => {
  const { latitude, longitude, accuracy, altitude, heading, speed } = coords;
  return { latitude, longitude, accuracy, altitude, heading, speed };
};

let followed: TrackingSettings | undefined;
let watch: number | undefined;

function stopWatching() {
  if (watch !== undefined) navigator.geolocation.clearWatch(watch);
  watch = undefined;
  followed = undefined;
}

/** The browser's own position. It tells every small move, so the distance is measured here. */
export const browserLocation: BackgroundLocation = {
  getCurrent: () =>
    new Promise((resolve) => {
      if (!navigator.geolocation) return resolve(undefined);
      navigator.geolocation.getCurrentPosition(
        (position) => resolve(read(position)),
        () => resolve(undefined),
        { enableHighAccuracy: true, timeout: LONGEST_WAIT, maximumAge: 30_000 },
      );
    }),
  async follow(settings) {
    if (followed === settings || !navigator.geolocation) return;
    stopWatching();
    followed = settings;
    let told: DevicePosition | undefined;
    watch = navigator.geolocation.watchPosition(
      (position) => {
        const now = read(position);
        if (told && distanceBetween(told, now) < settings.distance) return;
        told = now;
        positions.tell(now);
      },
      // Without a signal there is nothing to tell, and it goes on by itself; a permission that is back counts for new watches.
      ({ code, PERMISSION_DENIED }) => {
        if (code === PERMISSION_DENIED) stopWatching();
      },
      { enableHighAccuracy: settings.accuracy === 'high' },
    );
  },
  async stop() {
    stopWatching();
  },
  subscribe: positions.subscribe,
};
