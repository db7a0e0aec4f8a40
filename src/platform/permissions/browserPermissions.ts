import type { PermissionKind, Permissions, PermissionStatus } from './types';

type Question = Record<'check' | 'request', () => Promise<PermissionStatus>>;

const STATUSES = {
  granted: 'granted',
  prompt: 'denied',
  default: 'denied',
  denied: 'blocked',
} as const satisfies Record<PermissionState | NotificationPermission, PermissionStatus>;

const notifications: Question = {
  check: async () =>
    typeof Notification === 'undefined' ? 'unavailable' : STATUSES[Notification.permission],
  request: async () =>
    typeof Notification === 'undefined' ? 'unavailable' : STATUSES[await Notification.requestPermission()],
};

const location: Question = {
  async check() {
    if (!navigator.geolocation) return 'unavailable';
    // An older browser doesn't say before it is asked.
    const answer = await navigator.permissions?.query({ name: 'geolocation' }).catch(() => undefined);
    return answer ? STATUSES[answer.state] : 'denied';
  },
  /** A browser asks when a position is read. */
  request: () =>
    new Promise((resolve) => {
      if (!navigator.geolocation) return resolve('unavailable');
      navigator.geolocation.getCurrentPosition(
        () => resolve('granted'),
        // Allowed, but without a signal.
        ({ code, PERMISSION_DENIED }) => resolve(code === PERMISSION_DENIED ? location.check() : 'granted'),
      );
    }),
};

/** A photo comes through the browser's own chooser or camera, which needs no permission. */
const free: Question = { check: async () => 'granted', request: async () => 'granted' };

const questions: Record<PermissionKind, Question> = {
  notifications,
  locationAlways: location,
  locationInUse: location,
  camera: free,
  photos: free,
};

/** What the browser itself allows the page. */
export const browserPermissions: Permissions = {
  check: (kind) => questions[kind].check(),
  request: (kind) => questions[kind].request(),
};
