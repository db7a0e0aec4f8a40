import { distanceBetween } from './distanceBetween';
import { positions } from './positions';
import type { BackgroundLocation, DevicePosition, TrackingSettings } from './types';

/** The device's place, played in the page: `moveTo` walks, and the app hears of it as its settings ask for. */
interface LocationRecord {
  position: DevicePosition;
  settings?: TrackingSettings;
  moveTo(latitude: number, longitude: number): void;
}

let told: DevicePosition | undefined;

function tellWhenFarEnough() {
  const { position, settings } = locationRecord;
  if (!settings || (told && distanceBetween(told, position) < settings.distance)) return;
  told = position;
  positions.tell(position);
}

export const locationRecord: LocationRecord = {
  position: { latitude: 39.4699, longitude: -0.3763, accuracy: 10 },
  moveTo(latitude, longitude) {
    locationRecord.position = { latitude, longitude, accuracy: 10 };
    tellWhenFarEnough();
  },
};

(globalThis as { __location?: LocationRecord }).__location = locationRecord;

export const playedLocation: BackgroundLocation = {
  getCurrent: async () => locationRecord.position,
  async follow(settings) {
    if (locationRecord.settings === settings) return;
    locationRecord.settings = settings;
    // Like a phone, which tells where it is whenever it is asked anew.
    told = undefined;
    tellWhenFarEnough();
  },
  async stop() {
    locationRecord.settings = undefined;
  },
  subscribe: positions.subscribe,
};
