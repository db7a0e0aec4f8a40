import * as Application from 'expo-application';
import * as Device from 'expo-device';
import { getLocales } from 'expo-localization';
import { Platform } from 'react-native';

import type { DeviceInfo } from './types';

const [locale] = getLocales();
const appVersion = Application.nativeApplicationVersion ?? '0.0.0';
const buildNumber = Application.nativeBuildVersion ?? '0';

export const device: DeviceInfo = {
  platform: Platform.OS === 'ios' ? 'ios' : 'android',
  isBrowser: false,
  isComputer: false,
  model: Device.modelName ?? '',
  brand: Device.brand ?? '',
  manufacturer: Device.manufacturer ?? '',
  systemName: Device.osName ?? '',
  systemVersion: Device.osVersion ?? '',
  apiLevel: Device.platformApiLevel ?? 0,
  appVersion,
  buildNumber,
  readableVersion: `${appVersion}.${buildNumber}`,
  locale: locale?.languageTag ?? 'und',
  countryCode: locale?.regionCode ?? '',
  isEmulator: async () => !Device.isDevice,
};
