import type { ExpoConfig } from 'expo/config';

const has = (file?: string): file is string => Boolean(file);

// The push, crash and analytics services take their configuration from a file that a build is given.
const GOOGLE_SERVICES_ANDROID = process.env.GOOGLE_SERVICES_ANDROID;
const GOOGLE_SERVICES_IOS = process.env.GOOGLE_SERVICES_IOS;
const hasServices = has(GOOGLE_SERVICES_ANDROID) && has(GOOGLE_SERVICES_IOS);

const font = (name: string) => `./node_modules/@expo-google-fonts/noto-sans/${name}.ttf`;
const fonts = [
  { path: font('400Regular/NotoSans_400Regular'), weight: 400 },
  { path: font('700Bold/NotoSans_700Bold'), weight: 700 },
];

const config: ExpoConfig = {
  name: 'DI Devava',
  slug: 'qv-shop',
  scheme: 'qvshop',
  version: '1.0.0',
  orientation: 'portrait',
  userInterfaceStyle: 'light',
  icon: './assets/icon.png',
  platforms: ['android', 'ios', 'web'],
  android: {
    package: 'com.qvapp',
    versionCode: 1,
    permissions: [
      'ACCESS_FINE_LOCATION',
      'ACCESS_BACKGROUND_LOCATION',
      'FOREGROUND_SERVICE',
      'FOREGROUND_SERVICE_LOCATION',
      'POST_NOTIFICATIONS',
      'CAMERA',
      'READ_MEDIA_IMAGES',
    ],
    googleServicesFile: GOOGLE_SERVICES_ANDROID,
  },
  ios: {
    bundleIdentifier: 'com.qvapp',
    buildNumber: '1',
    supportsTablet: false,
    googleServicesFile: GOOGLE_SERVICES_IOS,
    infoPlist: { UIBackgroundModes: ['location', 'remote-notification'] },
  },
  web: { bundler: 'metro', output: 'single', favicon: './assets/icon.png' },
  plugins: [
    ['./plugins/withRootComponentName', 'QvApp'],
    'expo-localization',
    [
      'expo-font',
      {
        android: { fonts: [{ fontFamily: 'NotoSans', fontDefinitions: fonts }] },
        ios: { fonts: fonts.map(({ path }) => path) },
      },
    ],
    'expo-secure-store',
    'expo-web-browser',
    'expo-video',
    [
      'expo-location',
      {
        locationAlwaysAndWhenInUsePermission:
          'Your live location is shared with the customer while you deliver an order.',
        locationWhenInUsePermission:
          'Your live location is shared with the customer while you deliver an order.',
        isAndroidBackgroundLocationEnabled: true,
        isIosBackgroundLocationEnabled: true,
      },
    ],
    ['expo-notifications', { icon: './assets/notif.png', sounds: ['./assets/new_order.wav'] }],
    [
      'expo-image-picker',
      {
        cameraPermission: 'Photos of bouquets are shown to the customer before the delivery.',
        photosPermission: 'Photos of products and bouquets are taken from your library.',
      },
    ],
    ['expo-camera', { cameraPermission: 'The camera takes photos of orders and reads marking codes.' }],
    [
      'expo-tracking-transparency',
      { userTrackingPermission: 'Your answer helps to show which adverts bring shops to us.' },
    ],
    ['expo-build-properties', { ios: { useFrameworks: 'static' } }],
    ...(hasServices ? ['@react-native-firebase/app', '@react-native-firebase/crashlytics'] : []),
  ],
};

export default config;
