const run = globalThis as { __API_ORIGIN__?: string };

const STAND_IN_ORIGIN = 'http://127.0.0.1:4010';

const apiOrigin =
  run.__API_ORIGIN__ || process.env.EXPO_PUBLIC_API_ORIGIN || (__DEV__ ? STAND_IN_ORIGIN : undefined);

/** The stand-in has a key that everybody knows. The real marketplace has one for all, or one a platform and build. */
const signingKey = (own: string | undefined) =>
  apiOrigin ? 'abcdefgh123456789' : process.env.EXPO_PUBLIC_SIGNING_KEY || own || '';

/**
 * What a build is told from outside. The bundler replaces each `process.env.EXPO_PUBLIC_…` by its text, so
 * every setting is read by its full name. `.env.example` says what each one means. An empty one counts as none.
 */
export const settings = {
  isDev: process.env.EXPO_PUBLIC_IS_DEV === 'true',
  showLogger: process.env.EXPO_PUBLIC_SHOW_LOGGER === 'true',
  appMode: process.env.EXPO_PUBLIC_APP_MODE ?? '',
  /**
   * Replaces scheme and host of both API bases; a page may name it too, which serves the journeys. A build without it is
   * one for the real marketplace.
   */
  apiOrigin,
  domain: process.env.EXPO_PUBLIC_DOMAIN || 'quenvar.example',
  devDomain: process.env.EXPO_PUBLIC_DEV_DOMAIN || 'dev.quenvar.example',
  devBranch: process.env.EXPO_PUBLIC_DEV_BRANCH || 'main',
  signingKeys: {
    ios: {
      production: signingKey(process.env.EXPO_PUBLIC_SIGNING_KEY_IOS),
      development: signingKey(process.env.EXPO_PUBLIC_SIGNING_KEY_IOS_DEV),
    },
    android: {
      production: signingKey(process.env.EXPO_PUBLIC_SIGNING_KEY_ANDROID),
      development: signingKey(process.env.EXPO_PUBLIC_SIGNING_KEY_ANDROID_DEV),
    },
  },
  mapKey: process.env.EXPO_PUBLIC_MAP_KEY ?? '',
  /** What is tried with the stand-in is no advert's success. */
  attributionToken: apiOrigin ? '' : (process.env.EXPO_PUBLIC_ATTRIBUTION_TOKEN ?? ''),
  /** By which the attribution service knows the app's events. */
  attributionEvents: {
    login: 'w3kd7e',
    registration: process.env.EXPO_PUBLIC_REGISTRATION_EVENT || 'vj8wne',
    trackingAnswer: 'ru2nbx',
    notificationsAnswer: 'k9pmca',
    locationAnswer: 'd4tqhl',
    newProduct: 'f2cxob',
    pushInFront: 'u6gryz',
    pushBehind: 'e5lhvk',
  },
  /** Where the Russian tax service explains how to become self-employed. */
  selfEmployedPage: process.env.EXPO_PUBLIC_SELF_EMPLOYED_PAGE || 'https://npd.nalog.ru/',
  /** Tells a device the address under which the internet sees it. Without one nobody is asked. */
  ipEcho: process.env.EXPO_PUBLIC_IP_ECHO || (apiOrigin ? `${apiOrigin.replace(/\/$/, '')}/ip/` : ''),
  appStoreId: process.env.EXPO_PUBLIC_APP_STORE_ID || '0000000000',
} as const;
