export interface DeviceInfo {
  /** The browser counts as Android wherever the platform decides a value. */
  platform: 'ios' | 'android';
  isBrowser: boolean;
  /** Its user types on keys that can be felt, and may never touch the screen. */
  isComputer: boolean;
  model: string;
  brand: string;
  manufacturer: string;
  /** As its users know it: Android, iOS, or the system that the browser runs on. */
  systemName: string;
  systemVersion: string;
  /** Android's API level; 0 elsewhere. */
  apiLevel: number;
  appVersion: string;
  buildNumber: string;
  /** Version name and build number, joined by a point. */
  readableVersion: string;
  locale: string;
  /** Two letters, or empty when the device reports none. */
  countryCode: string;
  isEmulator(): Promise<boolean>;
}
