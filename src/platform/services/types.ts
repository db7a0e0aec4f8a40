/** The part of the crash reporter that the app uses. */
export interface Crashlytics {
  log(line: string): void;
  setAttribute(key: string, value: string): void;
  setUserId(id: string): void;
  recordError(error: Error, name?: string): void;
}

export interface Analytics {
  logEvent(name: string, params?: Record<string, unknown>): void;
  setUserId(id: string | null): void;
}

export interface PushMessage {
  messageId?: string;
  data?: Record<string, string>;
}

/** Push messaging, as far as the app uses it. A tap on a notice comes through the phone's notices. */
export interface Messaging {
  getToken(): Promise<string>;
  onMessage(listener: (message: PushMessage) => void): () => void;
  onTokenRefresh(listener: (token: string) => void): () => void;
}

export interface Services {
  FCM: Messaging;
  crashlytics: Crashlytics;
  analytics: Analytics;
}
