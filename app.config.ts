import type { ExpoConfig } from 'expo/config';

// The push, crash and analytics services take their configuration from a file that a build is given.
const GOOGLE_SERVICES_ANDROID = process.env.GOOGLE_SERVICES_ANDROID;
const GOOGLE_SERVICES_IOS = process.env.GOOGLE_SERVICES_IOS;
// With one of the two alone the services would start half configured, and end the app.
const hasServices = Boolean(GOOGLE_SERVICES_ANDROID && GOOGLE_SERVICES_IOS);

const font = (name: string) => `./node_modules/@expo-google-fonts/noto-sans/${name}.ttf`;
const fonts = [
  { path: font('400Regular/NotoSans_400Regular'), weight: 400 },
  { path: font('700Bold/NotoSans_700Bold'), weight: 700 },
];

const ICON = './assets/icon.png';
const GREEN = '#24B7A8';

const WHY_LOCATION = 'Your live location is shared with the customer while you deliver an order.';
const WHY_CAMERA =
  'The camera takes photos of bouquets, which the customer sees before the delivery, and reads marking codes.';

const config: ExpoConfig = {
  name: 'DI Devava',
  slug: 'qv-shop',
  scheme: 'qvshop',
  version: '1.0.0',
  orientation: 'portrait',
  userInterfaceStyle: 'light',
  icon: ICON,
  platforms: ['android', 'ios', 'web'],
  android: {
    package: 'com.qvapp',
    versionCode: 1,
    adaptiveIcon: { foregroundImage: './assets/flower.png', backgroundColor: GREEN },
    permissions: ['POST_NOTIFICATIONS'],
    // Packages ask for them, but photos come through the phone's own picker, positions through a service that
    // shows itself, and nothing is recorded.
    blockedPermissions: [
      'android.permission.ACCESS_BACKGROUND_LOCATION',
      'android.permission.READ_MEDIA_AUDIO',
      'android.permission.READ_MEDIA_IMAGES',
      'android.permission.READ_MEDIA_VIDEO',
      'android.permission.READ_MEDIA_VISUAL_USER_SELECTED',
      'android.permission.RECORD_AUDIO',
      'android.permission.SYSTEM_ALERT_WINDOW',
    ],
    googleServicesFile: hasServices ? GOOGLE_SERVICES_ANDROID : undefined,
  },
  ios: {
    bundleIdentifier: 'com.qvapp',
    buildNumber: '1',
    supportsTablet: false,
    googleServicesFile: hasServices ? GOOGLE_SERVICES_IOS : undefined,
    infoPlist: { UIBackgroundModes: ['location', 'remote-notification'] },
  },
  web: { bundler: 'metro', output: 'single', favicon: ICON },
  plugins: [
    [
      'expo-build-properties',
      {
        ios: {
          useFrameworks: 'static',
          // As frameworks they would not find the toolkit's prebuilt headers.
          forceStaticLinking: ['RNFBApp', 'RNFBAnalytics', 'RNFBCrashlytics', 'RNFBMessaging'],
        },
      },
    ],
    './plugins/withStaticServices',
    ['./plugins/withRootComponentName', 'QvApp'],
    ['expo-splash-screen', { image: './assets/flower.png', imageWidth: 200, backgroundColor: GREEN }],
    'expo-localization',
    [
      'expo-font',
      {
        // The name that the files carry inside: an iPhone knows a font by no other.
        android: { fonts: [{ fontFamily: 'Noto Sans', fontDefinitions: fonts }] },
        ios: { fonts: fonts.map(({ path }) => path) },
      },
    ],
    'expo-secure-store',
    'expo-web-browser',
    'expo-video',
    [
      'expo-location',
      {
        locationAlwaysAndWhenInUsePermission: WHY_LOCATION,
        locationAlwaysPermission: WHY_LOCATION,
        locationWhenInUsePermission: WHY_LOCATION,
        isAndroidForegroundServiceEnabled: true,
        isIosBackgroundLocationEnabled: true,
        androidForegroundServiceIcon: './assets/notif.png',
      },
    ],
    ['expo-notifications', { icon: './assets/notif.png', sounds: ['./assets/new_order.wav'] }],
    [
      'expo-image-picker',
      {
        cameraPermission: WHY_CAMERA,
        photosPermission: 'Photos of products and bouquets are taken from your library.',
      },
    ],
    ['expo-camera', { cameraPermission: WHY_CAMERA, recordAudioAndroid: false }],
    [
      'expo-tracking-transparency',
      { userTrackingPermission: 'Your answer helps to show which adverts bring shops to us.' },
    ],
    ...(hasServices ? ['@react-native-firebase/app', '@react-native-firebase/crashlytics'] : []),
  ],
};

export default config;
