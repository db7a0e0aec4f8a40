export type Platform = 'android' | 'ios';

/** What the app may ask its user for. */
export type Permission = 'notifications' | 'location' | 'locationAlways' | 'camera' | 'photos' | 'tracking';

/** What a phone holds between two runs of the app. */
export interface Device {
  platform: Platform;
  /** The app's storage and the secure one. */
  storage: Map<string, string>;
  secrets: Map<string, string>;
  files: Set<string>;
  /** What the user has answered. Whoever isn't here has allowed it. */
  permissions: Partial<Record<Permission, 'undetermined' | 'granted' | 'denied'>>;
  /** What the user will answer once asked; yes where nothing stands. */
  refusals: Set<Permission>;
  /** The camera needs the memory that the app holds: its photo is there for the next run. */
  isCameraHungry?: boolean;
  /** The notice that was tapped last, until the app takes it away. */
  tapped?: object;
}

export const createDevice = (platform: Platform): Device => ({
  platform,
  storage: new Map(),
  secrets: new Map(),
  files: new Set(),
  permissions: {},
  refusals: new Set(),
});
