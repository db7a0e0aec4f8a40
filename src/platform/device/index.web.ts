import { version as appVersion } from '../../../version.json';

import type { DeviceInfo } from './types';

const locale = typeof navigator === 'undefined' ? 'und' : navigator.language || 'und';

/** An iPhone calls itself like a Mac, and Android like a Linux, so the order counts. */
const SYSTEMS = [
  [/Android/, 'Android'],
  [/iPhone|iPad/, 'iOS'],
  [/Windows/, 'Windows'],
  [/Mac OS/, 'macOS'],
  [/Linux/, 'Linux'],
] as const;

const agent = typeof navigator === 'undefined' ? '' : navigator.userAgent;

export const device: DeviceInfo = {
  platform: 'android',
  isBrowser: true,
  isComputer: typeof matchMedia !== 'undefined' && matchMedia('(hover: hover) and (pointer: fine)').matches,
  model: 'Browser',
  brand: '',
  manufacturer: 'Browser',
  systemName: SYSTEMS.find(([sign]) => sign.test(agent))?.[1] ?? 'Browser',
  systemVersion: '0',
  apiLevel: 0,
  appVersion,
  buildNumber: '0',
  readableVersion: `${appVersion}.0`,
  locale,
  countryCode: /-([A-Za-z]{2})$/.exec(locale)?.[1].toUpperCase() ?? '',
  isEmulator: async () => false,
};
