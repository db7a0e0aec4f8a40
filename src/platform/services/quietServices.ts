import type { Services } from './types';

const nothing = () => undefined;
const unsubscribe = () => nothing;

/** The services of a build that was given none. */
export const quietServices = (): Services => ({
  FCM: {
    getToken: async () => '',
    onMessage: unsubscribe,
    onTokenRefresh: unsubscribe,
  },
  crashlytics: { log: nothing, setAttribute: nothing, setUserId: nothing, recordError: nothing },
  analytics: { logEvent: nothing, setUserId: nothing },
});
