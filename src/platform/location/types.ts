/** A position with whatever else the device tells of it. */
export interface DevicePosition {
  latitude: number;
  longitude: number;
  [field: string]: unknown;
}

export interface TrackingSettings {
  /** Metres to move before the next position is told. */
  distance: number;
  accuracy: 'low' | 'high';
  /** Milliseconds between two looks for the place; an iPhone goes by the distance alone. */
  pause: number;
  /** What the phone tells the user for as long as the app follows it. */
  notice: { title: string; message: string };
}

/** The position of the device, also while the app is behind another one. It ends with the app. */
export interface BackgroundLocation {
  /** Where the device is now; nothing when it can't tell. Ask for the permission before. */
  getCurrent(): Promise<DevicePosition | undefined>;
  /**
   * Starts, or goes on with other settings. Does nothing when it already follows by these, nor while the phone's
   * location is switched off: ask again later.
   */
  follow(settings: TrackingSettings): Promise<void>;
  stop(): Promise<void>;
  subscribe(listener: (position: DevicePosition) => void): () => void;
}
