import type { Answers } from '../createModules';

/** The push, crash and analytics services of a build that was given their configuration. */
export const serviceAnswers: Answers = {
  // The attribution service sleeps wherever there is a stand-in marketplace.
  Adjust: {},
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
};
