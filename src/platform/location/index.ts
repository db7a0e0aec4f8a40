import * as Location from 'expo-location';
import * as TaskManager from 'expo-task-manager';

import { positions } from './positions';
import type { BackgroundLocation, TrackingSettings } from './types';

const TASK = 'position';

TaskManager.defineTask<{ locations?: Location.LocationObject[] }>(TASK, async ({ data }) => {
  data?.locations?.forEach(({ coords }) => positions.tell({ ...coords }));
});

let followed: TrackingSettings | undefined;

export const backgroundLocation: BackgroundLocation = {
  async follow(settings) {
    if (followed === settings && (await Location.hasStartedLocationUpdatesAsync(TASK))) return;
    const isClose = settings.accuracy === 'high';
    await Location.startLocationUpdatesAsync(TASK, {
      accuracy: isClose ? Location.Accuracy.High : Location.Accuracy.Low,
      distanceInterval: settings.distance,
      // iOS would otherwise put a courier who waits at a door to sleep.
      pausesUpdatesAutomatically: !isClose,
      foregroundService: {
        notificationTitle: settings.notice.title,
        notificationBody: settings.notice.message,
        killServiceOnDestroy: true,
      },
    });
    followed = settings;
  },
  async stop() {
    followed = undefined;
    if (await Location.hasStartedLocationUpdatesAsync(TASK)) await Location.stopLocationUpdatesAsync(TASK);
  },
  subscribe: positions.subscribe,
};
