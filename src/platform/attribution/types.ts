export interface AttributionConfig {
  appToken: string;
  isSandbox: boolean;
}

/** What iOS says of tracking: 0 until the user has decided, 3 once they allowed it. */
export const TRACKING = { UNDECIDED: 0, ALLOWED: 3 } as const;

/** The attribution service, as far as the app uses it. Ids are empty until the service knows them. */
export interface Attribution {
  start(config: AttributionConfig): void;
  stop(): void;
  getAdid(): Promise<string>;
  getIdfa(): Promise<string>;
  getGoogleAdId(): Promise<string>;
  trackEvent(eventToken: string, params: Record<string, string>): void;
  /** Nothing on a system that doesn't ask. */
  getTrackingStatus(): Promise<number | undefined>;
  requestTracking(): Promise<number | undefined>;
}
