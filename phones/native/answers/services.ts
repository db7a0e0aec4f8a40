import { readFileSync } from 'node:fs';

import type { Platform } from '../../Device';
import type { Answers } from '../createModules';
import { findFiles } from '../packages';

/** Its native half has no specification, but its sources name its functions. */
const ATTRIBUTION = {
  android: { sources: /Adjust\w*\.java$/, functions: /@ReactMethod\s+public\s+\w+\s+(\w+)/g },
  ios: { sources: /Adjust\w*\.m$/, functions: /RCT_EXPORT_METHOD\((\w+)/g },
};

const ATTRIBUTION_ANSWERS: Record<string, unknown> = {
  getAdid: 'adid',
  getIdfa: 'idfa',
  getGoogleAdId: 'gaid',
  getAppTrackingAuthorizationStatus: 3,
  requestAppTrackingAuthorization: 3,
};

function attribution(platform: Platform) {
  const { sources, functions } = ATTRIBUTION[platform];
  const names = findFiles(`react-native-adjust/${platform}`, sources).flatMap((path) =>
    [...readFileSync(path, 'utf8').matchAll(functions)].map(([, name]) => name),
  );
  const answer =
    (name: string) =>
    (...args: unknown[]) => {
      const tell = args.at(-1);
      if (typeof tell === 'function') tell(ATTRIBUTION_ANSWERS[name] ?? '');
    };
  return Object.fromEntries(names.map((name) => [name, answer(name)]));
}

/** The services of a build that was given their configuration. */
export const serviceAnswers = (platform: Platform): Answers => ({
  Adjust: attribution(platform),
  AdjustEventEmitter: { addListener: () => undefined, removeListeners: () => undefined },
  NativeRNFBTurboApp: {
    getConstants: {
      NATIVE_FIREBASE_APPS: [
        {
          appConfig: { name: '[DEFAULT]', automaticDataCollectionEnabled: true },
          options: { apiKey: 'x', appId: 'x', projectId: 'x', messagingSenderId: 'x' },
        },
      ],
      FIREBASE_RAW_JSON: '{}',
    },
  },
  NativeRNFBTurboCrashlytics: {
    getConstants: { isCrashlyticsCollectionEnabled: true, isErrorGenerationOnJSCrashEnabled: true },
  },
  NativeRNFBTurboMessaging: {
    getConstants: { isAutoInitEnabled: true, isRegisteredForRemoteNotifications: true },
    getToken: 'phone-token',
  },
});
