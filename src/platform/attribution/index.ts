import { Platform } from 'react-native';
import { Adjust, AdjustConfig, AdjustEvent } from 'react-native-adjust';

import type { Attribution } from './types';

type Ask<T> = (callback: (value: T) => void) => void;

const answer = <T>(ask: Ask<T>) => new Promise<T>((resolve) => ask(resolve));

const id = async (ask: Ask<string | null>) => (await answer(ask)) ?? '';

let isStarted = false;

/** A build without the service's token sends nothing. */
export const attribution: Attribution = {
  start({ appToken, isSandbox }) {
    if (!appToken) return;
    const config = new AdjustConfig(
      appToken,
      isSandbox ? AdjustConfig.EnvironmentSandbox : AdjustConfig.EnvironmentProduction,
    );
    config.enableSendingInBackground();
    Adjust.initSdk(config);
    isStarted = true;
  },
  stop() {
    if (isStarted) Adjust.componentWillUnmount();
  },
  getAdid: async () => (isStarted ? id(Adjust.getAdid) : ''),
  getIdfa: async () => (isStarted && Platform.OS === 'ios' ? id(Adjust.getIdfa) : ''),
  getGoogleAdId: async () => (isStarted && Platform.OS === 'android' ? id(Adjust.getGoogleAdId) : ''),
  trackEvent(eventToken, params) {
    if (!isStarted) return;
    const event = new AdjustEvent(eventToken);
    Object.entries(params).forEach(([key, value]) => event.addCallbackParameter(key, value));
    Adjust.trackEvent(event);
  },
  getTrackingStatus: async () =>
    isStarted && Platform.OS === 'ios' ? answer(Adjust.getAppTrackingAuthorizationStatus) : undefined,
  requestTracking: async () =>
    isStarted && Platform.OS === 'ios' ? answer(Adjust.requestAppTrackingAuthorization) : undefined,
};
