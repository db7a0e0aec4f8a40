import { getApps } from '@react-native-firebase/app';
import { getAnalytics, logEvent, setUserId as setAnalyticsUser } from '@react-native-firebase/analytics';
import {
  getCrashlytics,
  log,
  recordError,
  setAttribute,
  setUserId as setCrashUser,
} from '@react-native-firebase/crashlytics';
import {
  getMessaging,
  getToken,
  onMessage,
  onTokenRefresh,
  setBackgroundMessageHandler,
} from '@react-native-firebase/messaging';

import { quietServices } from './quietServices';
import type { PushMessage, Services } from './types';

function createServices(): Services {
  // A build without the services' configuration file starts and works, it only reports nothing.
  if (getApps().length === 0) return quietServices();
  const crash = getCrashlytics();
  const events = getAnalytics();
  const messaging = getMessaging();
  // The phone itself shows what arrives behind other apps; ours acts once the user taps the notice.
  setBackgroundMessageHandler(messaging, async () => undefined);
  return {
    FCM: {
      getToken: () => getToken(messaging),
      onMessage: (listener) => onMessage(messaging, (message) => listener(message as PushMessage)),
      onTokenRefresh: (listener) => onTokenRefresh(messaging, listener),
    },
    crashlytics: {
      log: (line) => log(crash, line),
      setAttribute: (key, value) => void setAttribute(crash, key, value),
      setUserId: (id) => void setCrashUser(crash, id),
      recordError: (error, name) => recordError(crash, error, name),
    },
    analytics: {
      logEvent: (name, params) => void logEvent(events, name, params),
      setUserId: (id) => void setAnalyticsUser(events, id),
    },
  };
}

/** The one holder of the push, crash and analytics services. */
export const FB_SERVICES: Services = createServices();
