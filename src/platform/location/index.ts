import * as Location from 'expo-location';
import * as TaskManager from 'expo-task-manager';
import { AppState } from 'react-native';

import { positions } from './positions';
import type { BackgroundLocation, TrackingSettings } from './types';

const TASK = 'position';

let followed: TrackingSettings | undefined;

TaskManager.defineTask<{ locations?: Location.LocationObject[] }>(TASK, async ({ data }) => {
  // An iPhone goes on after the app has ended, and would start it again and again.
  if (!followed) return Location.stopLocationUpdatesAsync(TASK);
  data?.locations?.forEach(({ coords }) => positions.tell({ ...coords }));
});

/** An old position is better than a long wait, as long as the device can't have gone far. */
const FRESH = { maxAge: 60_000, requiredAccuracy: 200 };

export const backgroundLocation: BackgroundLocation = {
  async getCurrent() {
    try {
      const known = await Location.getLastKnownPositionAsync(FRESH);
      const { coords } =
        known ?? (await Location.getCurrentPositionAsync({ accuracy: Location.Accuracy.High }));
      return { ...coords };
    } catch {
      return undefined;
    }
  },
  async follow(settings) {
    // Android refuses an app that isn't in front; its owner asks again when it is.
    if (AppState.currentState === 'background') return;
    if (followed === settings && (await Location.hasStartedLocationUpdatesAsync(TASK))) return;
    // Android would take the order, show its notice and never tell a place, also once location is on again.
    if (!(await Location.hasServicesEnabledAsync())) return;
    followed = settings;
    const isClose = settings.accuracy === 'high';
    await Location.startLocationUpdatesAsync(TASK, {
      accuracy: isClose ? Location.Accuracy.High : Location.Accuracy.Low,
      distanceInterval: settings.distance,
      timeInterval: settings.pause,
      // iOS would otherwise put a courier who waits at a door to sleep.
      pausesUpdatesAutomatically: !isClose,
      foregroundService: {
        notificationTitle: settings.notice.title,
        notificationBody: settings.notice.message,
        killServiceOnDestroy: true,
      },
    });
  },
  async stop() {
    followed = undefined;
    if (await Location.hasStartedLocationUpdatesAsync(TASK)) await Location.stopLocationUpdatesAsync(TASK);
  },
  subscribe: positions.subscribe,
};
