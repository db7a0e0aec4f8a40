import * as ImagePicker from 'expo-image-picker';
import * as Location from 'expo-location';
import * as Notifications from 'expo-notifications';
import { Platform } from 'react-native';

import type { PermissionKind, Permissions, PermissionStatus } from './types';

interface SystemAnswer {
  granted: boolean;
  canAskAgain: boolean;
  accessPrivileges?: string;
}

function statusOf({ granted, canAskAgain, accessPrivileges }: SystemAnswer): PermissionStatus {
  if (accessPrivileges === 'limited') return 'limited';
  if (granted) return 'granted';
  return canAskAgain ? 'denied' : 'blocked';
}

/** Android's "approximate" is off by a kilometre or more. Its settings turn that into the exact place. */
const exact = (answer: Location.LocationPermissionResponse): SystemAnswer =>
  answer.android?.accuracy === 'coarse' ? { granted: false, canAskAgain: false } : answer;

const inUse = {
  check: async () => exact(await Location.getForegroundPermissionsAsync()),
  request: async () => exact(await Location.requestForegroundPermissionsAsync()),
};

const hasAlways = Platform.OS === 'ios';

/**
 * iOS offers "always" once and forgets in the next run that it did. We ask for both in one go, so whoever holds only
 * the lesser permission has been offered the other.
 */
async function checkAlways(): Promise<SystemAnswer> {
  const lesser = await inUse.check();
  if (!hasAlways) return lesser;
  const always = await Location.getBackgroundPermissionsAsync();
  return lesser.granted && !always.granted ? { granted: false, canAskAgain: false } : always;
}

type Questions = Record<PermissionKind, () => Promise<SystemAnswer>>;

const checks: Questions = {
  notifications: () => Notifications.getPermissionsAsync(),
  locationAlways: checkAlways,
  locationInUse: inUse.check,
  camera: () => ImagePicker.getCameraPermissionsAsync(),
  photos: () => ImagePicker.getMediaLibraryPermissionsAsync(),
};

const requests: Questions = {
  notifications: () =>
    Notifications.requestPermissionsAsync({ ios: { allowAlert: true, allowSound: true, allowBadge: true } }),
  async locationAlways() {
    // iOS offers "always" only to an app that has the lesser permission.
    const lesser = await inUse.request();
    return hasAlways && lesser.granted ? Location.requestBackgroundPermissionsAsync() : lesser;
  },
  locationInUse: inUse.request,
  camera: () => ImagePicker.requestCameraPermissionsAsync(),
  photos: () => ImagePicker.requestMediaLibraryPermissionsAsync(),
};

export const permissions: Permissions = {
  check: async (kind) => statusOf(await checks[kind]()),
  request: async (kind) => statusOf(await requests[kind]()),
};
