import type { ExpoConfig } from 'expo/config';

import permissionTexts from './locales/permissions.json';
import { build, version } from './version.json';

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

/** What an iPhone says when it asks for a permission, in each language of the app. */
const locales = Object.fromEntries(
  Object.entries(permissionTexts).map(([language, { location, motion, camera, photos, tracking }]) => [
    language,
    {
      ios: {
        NSLocationAlwaysAndWhenInUseUsageDescription: location,
        NSLocationWhenInUseUsageDescription: location,
        NSMotionUsageDescription: motion,
        NSCameraUsageDescription: camera,
        NSPhotoLibraryUsageDescription: photos,
        NSUserTrackingUsageDescription: tracking,
      },
    },
  ]),
);
const why = permissionTexts.en;

/** Data that belongs to a user's account. */
const collected = (type: string, purposes: string[], isForTracking = false) => ({
  NSPrivacyCollectedDataType: `NSPrivacyCollectedDataType${type}`,
  NSPrivacyCollectedDataTypeLinked: true,
  NSPrivacyCollectedDataTypeTracking: isForTracking,
  NSPrivacyCollectedDataTypePurposes: purposes.map((name) => `NSPrivacyCollectedDataTypePurpose${name}`),
});

/** Why the app's code, or a package's, asks the phone for something that could tell it from others. */
const accessed = (type: string, ...reasons: string[]) => ({
  NSPrivacyAccessedAPIType: `NSPrivacyAccessedAPICategory${type}`,
  NSPrivacyAccessedAPITypeReasons: reasons,
});

const config: ExpoConfig = {
  name: 'DI Devava',
  slug: 'qv-shop',
  scheme: 'qvshop',
  version,
  orientation: 'portrait',
  userInterfaceStyle: 'light',
  icon: ICON,
  locales,
  platforms: ['android', 'ios', 'web'],
  android: {
    package: 'com.qvapp',
    versionCode: build,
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
    buildNumber: `${build}`,
    supportsTablet: false,
    googleServicesFile: hasServices ? GOOGLE_SERVICES_IOS : undefined,
    appleTeamId: process.env.APPLE_TEAM_ID || undefined,
    infoPlist: { UIBackgroundModes: ['location', 'remote-notification'] },
    privacyManifests: {
      NSPrivacyTracking: true,
      // The attribution service's address for those who agreed.
      NSPrivacyTrackingDomains: ['consent.adjust.com'],
      // Packages that are linked prebuilt leave theirs behind.
      NSPrivacyAccessedAPITypes: [
        accessed('DiskSpace', 'E174.1', '85F4.1'),
        accessed('FileTimestamp', 'C617.1', '0A2A.1', '3B52.1'),
        accessed('SystemBootTime', '35F9.1'),
        accessed('UserDefaults', 'CA92.1'),
      ],
      NSPrivacyCollectedDataTypes: [
        collected('PreciseLocation', ['AppFunctionality']),
        collected('Name', ['AppFunctionality']),
        collected('PhoneNumber', ['AppFunctionality']),
        collected('EmailAddress', ['AppFunctionality']),
        collected('PhysicalAddress', ['AppFunctionality']),
        collected('PhotosorVideos', ['AppFunctionality']),
        collected('UserID', ['AppFunctionality', 'Analytics']),
        collected('DeviceID', ['DeveloperAdvertising', 'Analytics'], true),
        collected('ProductInteraction', ['Analytics']),
        collected('CrashData', ['AppFunctionality']),
      ],
    },
  },
  web: { bundler: 'metro', output: 'single', favicon: ICON },
  plugins: [
    [
      'expo-build-properties',
      {
        // The maps need it.
        android: { minSdkVersion: 26 },
        ios: {
          useFrameworks: 'static',
          // Without scenes iOS 27 ends the app at its start.
          enableSceneSupport: true,
          // As frameworks they would not find the toolkit's prebuilt headers.
          forceStaticLinking: [
            'ExpoTaskManager',
            'RNFBAnalytics',
            'RNFBApp',
            'RNFBCrashlytics',
            'RNFBMessaging',
            'RNYamap',
          ],
        },
      },
    ],
    './plugins/withStaticServices',
    ['./plugins/withRootComponentName', 'QvApp'],
    './plugins/withReleaseKey',
    './plugins/withBuildMemory',
    './plugins/withSceneWindow',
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
    ['expo-secure-store', { faceIDPermission: false, configureAndroidBackup: false }],
    './plugins/withoutBackups',
    './plugins/withoutCaches',
    'expo-web-browser',
    'expo-video',
    [
      'expo-location',
      {
        locationAlwaysAndWhenInUsePermission: why.location,
        locationAlwaysPermission: false,
        locationWhenInUsePermission: why.location,
        // The app never asks for it, but Apple takes no build without the text: the package could.
        motionUsagePermission: why.motion,
        isAndroidForegroundServiceEnabled: true,
        isIosBackgroundLocationEnabled: true,
        androidForegroundServiceIcon: './assets/notif.png',
      },
    ],
    ['expo-notifications', { icon: './assets/notif.png', sounds: ['./assets/new_order.wav'] }],
    [
      'expo-image-picker',
      {
        cameraPermission: why.camera,
        microphonePermission: false,
        photosPermission: why.photos,
      },
    ],
    ['expo-camera', { cameraPermission: why.camera, microphonePermission: false, recordAudioAndroid: false }],
    ['expo-tracking-transparency', { userTrackingPermission: why.tracking }],
    ...(hasServices ? ['@react-native-firebase/app', '@react-native-firebase/crashlytics'] : []),
  ],
};

export default config;
