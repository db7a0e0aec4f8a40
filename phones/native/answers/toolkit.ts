/*
 * Builds the table of answers, by module and function, for the native modules that React Native,
 * async storage and the safe area package ask for. Fixed values and functions stand side by side:
 * createModules.ts hands back the first and calls the second with the app's arguments. Platform
 * and screen size decide the shape of several entries, while the version and the feature flags are
 * read from the installed react-native, so they follow that package. Storage works on the device's
 * own store and not on a copy made here.
 */
import { readFileSync } from 'node:fs';
import { join } from 'node:path';

import type { Device } from '../../Device';
import type { Engine } from '../../engine/createEngine';
import type { Answers } from '../createModules';
import { aboutPackage, packages } from '../packages';
import { SCREEN } from '../../screenSize';

/**
 * A version of '1.2.3' gives the numbers 1, 2 and 3, since the app gets them as numbers and not as
 * text.
 */
const [major, minor, patch] = aboutPackage('react-native').version.split('.').map(Number);
const VERSION = { major, minor, patch, prerelease: null };

/**
 * The keys have to match the values of device.platform, which picks one of the two. The choice is
 * spread last into PlatformConstants.
 */
const CONSTANTS = {
  android: { Version: 35, Release: '15', Serial: '', Fingerprint: '', Model: 'Phone', uiMode: 'normal' },
  ios: { osVersion: '18.1', systemName: 'iOS', interfaceIdiom: 'phone', forceTouchAvailable: false },
};

/** Every switch of React Native as a release sets it. */
function readFeatureFlags() {
  const path = join(packages, 'react-native/src/private/featureflags/ReactNativeFeatureFlags.js');
  // Takes the name and the default out of each getter's source text:
  // createNativeFlagGetter('someFlag', false) gives 'someFlag' and 'false'. A change in how
  // react-native writes these calls would leave the table empty without an error.
  const flags = readFileSync(path, 'utf8').matchAll(/createNativeFlagGetter\('(\w+)', ([^)]+)\)/g);
  // Each flag becomes a function, as the app calls for its value. The default is parsed at that
  // call, so 'false' comes back as the boolean and not as a string.
  return Object.fromEntries([...flags].map(([, name, value]) => [name, () => JSON.parse(value) as unknown]));
}

/**
 * Each function reports through its callback, with null in the place of an error. A key that isn't
 * stored reads as null, while a stored empty string stays an empty string.
 */
const storageOf = ({ storage }: Device) => ({
  multiGet: (keys: string[], tell: (error: null, pairs: [string, string | null][]) => void) =>
    tell(
      null,
      keys.map((key) => [key, storage.get(key) ?? null]),
    ),
  multiSet(pairs: [string, string][], tell: (error: null) => void) {
    pairs.forEach(([key, value]) => storage.set(key, value));
    tell(null);
  },
  multiRemove(keys: string[], tell: (error: null) => void) {
    keys.forEach((key) => storage.delete(key));
    tell(null);
  },
});

const no = (tell: (value: boolean) => void) => tell(false);

/** What React Native asks of every phone. */
export function toolkitAnswers(device: Device, engine: Engine): Answers {
  const { width, height, insets } = SCREEN;
  const isIos = device.platform === 'ios';
  const window = { width, height, scale: 3, fontScale: 1 };
  // Android is given physical pixels and iOS logical points: at scale 3, a width of 360 points
  // would be 1080 pixels. The 480 dpi is the same scale over Android's base of 160, so the three
  // have to change together.
  const pixels = { width: width * 3, height: height * 3, scale: 3, fontScale: 1, densityDpi: 480 };
  const links = { getInitialURL: null, canOpenURL: true, openURL: true };
  const animations = {
    // They end at once.
    startAnimatingNode: (_id: number, _node: number, _config: object, tell?: (end: object) => void) =>
      tell?.({ finished: true, value: 1 }),
    getValue: (_node: number, tell: (value: number) => void) => tell(0),
  };
  return {
    PlatformConstants: {
      getConstants: { isTesting: false, reactNativeVersion: VERSION, ...CONSTANTS[device.platform] },
    },
    DeviceInfo: {
      getConstants: {
        Dimensions: isIos
          ? { window, screen: window }
          : { windowPhysicalPixels: pixels, screenPhysicalPixels: pixels },
        isEdgeToEdge: !isIos,
      },
    },
    SourceCode: { getConstants: { scriptURL: 'http://127.0.0.1:1/index.bundle' } },
    StatusBarManager: {
      getConstants: { HEIGHT: insets.top, DEFAULT_BACKGROUND_COLOR: 0 },
      getHeight: (tell: (size: object) => void) => tell({ height: insets.top }),
    },
    AppState: {
      getConstants: { initialAppState: 'active' },
      getCurrentAppState: (tell: (state: object) => void) => tell({ app_state: 'active' }),
    },
    I18nManager: {
      getConstants: { isRTL: false, doLeftAndRightSwapInRTL: true, localeIdentifier: 'en_ES' },
    },
    SettingsManager: { getConstants: { settings: { AppleLocale: 'en_ES', AppleLanguages: ['en'] } } },
    Appearance: { getColorScheme: 'light' },
    AccessibilityInfo: {
      isReduceMotionEnabled: no,
      isTouchExplorationEnabled: no,
      isAccessibilityServiceEnabled: no,
    },
    AccessibilityManager: {
      getCurrentReduceMotionState: no,
      getCurrentVoiceOverState: no,
      getCurrentPrefersCrossFadeTransitionsState: no,
    },
    LinkingManager: links,
    IntentAndroid: links,
    ImageLoader: {
      getSize: isIos ? [320, 240] : { width: 320, height: 240 },
      prefetchImage: true,
      queryCache: {},
    },
    NativeAnimatedModule: animations,
    NativeAnimatedTurboModule: animations,
    RNCAsyncStorage: storageOf(device),
    RNCSafeAreaContext: {
      getConstants: { initialWindowMetrics: { insets, frame: { x: 0, y: 0, width, height } } },
    },
    // Parts that are written in C++ and have no specification.
    NativeReactNativeFeatureFlagsCxx: readFeatureFlags(),
    NativeMicrotasksCxx: {
      // The void keeps the promise from becoming the function's result, so the app gets undefined
      // back.
      queueMicrotask: (run: () => void) => void Promise.resolve().then(engine.guard(run)),
    },
    NativeIdleCallbacksCxx: {
      // What engine.after returns serves as the id, so it has to remain something that
      // clearTimeout takes below. The time remaining is a constant 10, so work that loops until
      // its time is up has to end for another reason.
      requestIdleCallback: (run: (deadline: object) => void) =>
        engine.after(() => run({ didTimeout: false, timeRemaining: () => 10 })),
      cancelIdleCallback: (id: number) => clearTimeout(id),
    },
  };
}

/** Modules with a specification that a released app of this phone doesn't have. */
export const absentModules = ({ platform }: Device) => [
  'SampleTurboModule',
  'ReactDevToolsRuntimeSettingsModule',
  'ReactDevToolsSettingsManager',
  'JSCHeapCapture',
  'FrameRateLogger',
  'Timing',
  'PushNotificationManager',
  'ImageStoreManager',
  'ImageEditingManager',
  platform === 'ios' ? 'AccessibilityInfo' : 'AccessibilityManager',
];
