import Constants from 'expo-constants';

import type { DeviceInfo } from './types';

const locale = typeof navigator === 'undefined' ? 'und' : navigator.language || 'und';
const appVersion = Constants.expoConfig?.version ?? '0.0.0';

export const device: DeviceInfo = {
  platform: 'android',
  isBrowser: true,
  model: 'Browser',
  brand: 'Browser',
  manufacturer: 'Browser',
  systemVersion: '0',
  apiLevel: 0,
  appVersion,
  readableVersion: `${appVersion}.0`,
  locale,
  countryCode: /-([A-Za-z]{2})$/.exec(locale)?.[1].toUpperCase() ?? '',
  isEmulator: async () => false,
};
