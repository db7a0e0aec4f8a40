/*
 * Builds the answers of the Expo packages' native modules, by module name, around the state of one
 * `device`. Some entries are fixed values, others are functions that read or change that state
 * when they are called. Since the modules share it, what one leaves another finds: a photo from
 * the picker is in `files`, where the file system sees it. Classes that the app may construct are
 * made by `engine.run`, as they must extend the `expo` classes of the app's own world.
 */
import type { Device, Permission } from '../../Device';
import type { Engine } from '../../engine/createEngine';
import type { Answers } from '../createModules';

const FOLDER = 'file:///app/';
const LOCALE = { languageTag: 'en-ES', languageCode: 'en', regionCode: 'ES', textDirection: 'ltr' };
const MAKER = { isDevice: true, brand: 'Brand', manufacturer: 'Maker', modelName: 'Phone' };
const SYSTEMS = {
  android: { osName: 'Android', osVersion: '15', platformApiLevel: 35 },
  ios: { osName: 'iOS', osVersion: '18.1' },
};

/** The system's answer about a permission; a question decides it once. */
function permission(device: Device, kind: Permission) {
  const answer = () => {
    // A kind that the device doesn't list counts as granted. The status is read at each call, so a
    // change on the device shows in the next answer.
    const status = device.permissions[kind] ?? 'granted';
    const granted = status === 'granted';
    return { status, granted, canAskAgain: status !== 'denied', expires: 'never' };
  };
  const ask = () => {
    // Only an open question is decided. With the kind among the `refusals`, 'undetermined' becomes
    // 'denied', `canAskAgain` turns false, and asking once more changes nothing.
    if (device.permissions[kind] === 'undetermined') {
      device.permissions[kind] = device.refusals.has(kind) ? 'denied' : 'granted';
    }
    return answer();
  };
  return [answer, ask];
}

/** The camera and the photo library, which hand over a new copy each time. */
function createPicker(device: Device) {
  const { files } = device;
  const bring = (name: string, about: object) => {
    // The number is taken before the file is added, so two photos brought one after the other into
    // an empty set are `0-photo.jpg` and `1-photo.jpg`.
    const uri = `${FOLDER}cache/${files.size}-${name}`;
    files.add(uri);
    return { uri, fileName: name, width: 3000, height: 2000, fileSize: 300_000, ...about };
  };
  const photo = () => bring('photo.jpg', { type: 'image', mimeType: 'image/jpeg' });
  const video = () => bring('video.mp4', { type: 'video', mimeType: 'video/mp4', duration: 9000 });
  return {
    // A hungry camera never answers, as when the system ends the app while the camera is open. The
    // photo then waits for `getPendingResultAsync`.
    launchCameraAsync: () =>
      device.isCameraHungry ? new Promise(() => undefined) : { canceled: false, assets: [photo()] },
    launchImageLibraryAsync: ({
      mediaTypes,
      allowsMultipleSelection,
      selectionLimit,
    }: {
      mediaTypes: string[];
      allowsMultipleSelection?: boolean;
      /**
       * Counts only when several may be chosen. A limit of 1 gives one photo, 0 or none gives
       * both, and 5 still gives two, as there are no more.
       */
      selectionLimit?: number;
    }) => ({
      canceled: false,
      assets: mediaTypes.includes('videos')
        ? [video()]
        : [photo(), photo()].slice(0, allowsMultipleSelection ? selectionLimit || 2 : 1),
    }),
    getPendingResultAsync() {
      if (!device.isCameraHungry) return null;
      // The waiting photo is handed over once; after that the camera answers directly again.
      device.isCameraHungry = false;
      return { canceled: false, assets: [photo()] };
    },
  };
}

/** Changes no picture, but leaves a file as the real one does. */
function createManipulator({ files }: Device) {
  // The result has this size whatever steps were asked for.
  const size = { width: 1264, height: 1264 };
  const picture = {
    ...size,
    async saveAsync() {
      const uri = `${FOLDER}cache/${files.size}-changed.jpg`;
      files.add(uri);
      return { uri, ...size };
    },
  };
  const steps = ['resize', 'rotate', 'flip', 'crop', 'reset'];
  const context: Record<string, unknown> = { renderAsync: async () => picture };
  // Each step gives back the same context, so that calls can be chained up to `renderAsync`; what
  // they are given is ignored.
  steps.forEach((step) => (context[step] = () => context));
  return context;
}

interface NativeFile {
  uri: string;
}

/** Files and folders by their addresses. What they hold doesn't matter to the app. */
function fileAnswers({ files }: Device, engine: Engine): Answers {
  const create = (ending: string) =>
    engine.run<(files: Set<string>) => unknown>(`((files) => class extends expo.SharedObject {
      constructor(uri) { super(); this.uri = uri.replace(/\\/?$/, '${ending}'); }
      get exists() { return files.has(this.uri); }
      get size() { return this.exists ? 300_000 : null; }
    })`)(files);
  const copy = function (this: NativeFile, target: NativeFile) {
    const name = target.uri.endsWith('/') ? this.uri.split('/').pop() : '';
    files.add(target.uri + name);
  };
  const common = {
    create(this: NativeFile) {
      files.add(this.uri);
    },
    delete(this: NativeFile) {
      files.delete(this.uri);
    },
    info(this: NativeFile) {
      return { exists: files.has(this.uri), uri: this.uri, size: 300_000 };
    },
  };
  return {
    FileSystem: {
      documentDirectory: `${FOLDER}documents/`,
      cacheDirectory: `${FOLDER}cache/`,
      bundleDirectory: `${FOLDER}bundle/`,
      info: (uri: string) => ({ exists: files.has(uri), isDirectory: uri.endsWith('/') }),
      FileSystemFile: create(''),
      FileSystemDirectory: create('/'),
    },
    'FileSystem.FileSystemFile': { ...common, copy, copySync: copy },
    'FileSystem.FileSystemDirectory': {
      ...common,
      listAsRecords(this: NativeFile) {
        // The folder's address ends in a slash, so `cache/` doesn't catch a neighbour such as
        // `cache-old/`. Files in deeper folders are included, the folder itself is not.
        const inside = [...files].filter((uri) => uri.startsWith(this.uri) && uri !== this.uri);
        return inside.map((uri) => ({ uri, isDirectory: uri.endsWith('/') }));
      },
    },
  };
}

/** What the native halves of the Expo packages answer. */
export function expoAnswers(device: Device, engine: Engine): Answers {
  const { platform, secrets } = device;
  const [noticesHeld, askForNotices] = permission(device, 'notifications');
  const [locationHeld, askForLocation] = permission(device, 'location');
  // A kind apart from 'location', so an app may be allowed to know the place while in use and
  // still be refused in the background.
  const [alwaysHeld, askForAlways] = permission(device, 'locationAlways');
  const [cameraHeld, askForCamera] = permission(device, 'camera');
  const [photosHeld, askForPhotos] = permission(device, 'photos');
  const [trackingHeld, askForTracking] = permission(device, 'tracking');
  // The place stays the same, but each answer carries the present time, so it is never stale.
  const getPosition = () => ({
    coords: { latitude: 39.4699, longitude: -0.3763, accuracy: 10, altitude: 0, heading: 0, speed: 0 },
    timestamp: Date.now(),
  });
  const readSecret = (key: string) => secrets.get(key) ?? null;
  // Shared by the location and the task modules: a task counts as registered just while location
  // updates run for it. Each call of `expoAnswers` starts with none.
  const followed = new Set<string>();
  return {
    ...fileAnswers(device, engine),
    ExpoApplication: { nativeApplicationVersion: '0.1.0', nativeBuildVersion: '1' },
    ExpoDevice: { ...MAKER, ...SYSTEMS[platform] },
    ExpoLocalization: {
      getLocales: [LOCALE],
      getCalendars: [
        { calendar: 'gregory', timeZone: 'Europe/Madrid', uses24hourClock: true, firstWeekday: 2 },
      ],
    },
    ExpoSecureStore: {
      getValueWithKeyAsync: readSecret,
      getValueWithKeySync: readSecret,
      // The value comes before the key here. `void` keeps the map itself from becoming the answer.
      setValueWithKeyAsync: (value: string, key: string) => void secrets.set(key, value),
      deleteValueWithKeyAsync: (key: string) => void secrets.delete(key),
      AFTER_FIRST_UNLOCK: 0,
    },
    ExpoFontLoader: { getLoadedFonts: [] },
    ExpoAsset: { downloadAsync: String },
    ExponentConstants: {},
    ExpoClipboard: { setStringAsync: true, hasStringAsync: false },
    ExpoLocation: {
      getForegroundPermissionsAsync: locationHeld,
      requestForegroundPermissionsAsync: askForLocation,
      getBackgroundPermissionsAsync: alwaysHeld,
      requestBackgroundPermissionsAsync: askForAlways,
      getLastKnownPositionAsync: getPosition,
      getCurrentPositionAsync: getPosition,
      hasServicesEnabledAsync: true,
      hasStartedLocationUpdatesAsync: (task: string) => followed.has(task),
      startLocationUpdatesAsync: (task: string) => void followed.add(task),
      stopLocationUpdatesAsync: (task: string) => void followed.delete(task),
    },
    ExpoTaskManager: {
      EVENT_NAME: 'TaskManager.executeTask',
      isAvailableAsync: true,
      isTaskRegisteredAsync: (task: string) => followed.has(task),
      getRegisteredTasksAsync: [],
    },
    ExpoNotificationPermissionsModule: {
      getPermissionsAsync: noticesHeld,
      requestPermissionsAsync: askForNotices,
    },
    ExpoNotificationsEmitter: {
      // The tapped notification stays until it is cleared, so asking twice gives the same one.
      getLastNotificationResponse: () => device.tapped ?? null,
      clearLastNotificationResponse: () => void (device.tapped = undefined),
    },
    ExpoBadgeModule: { getBadgeCountAsync: 1, setBadgeCountAsync: true },
    ExpoNotificationScheduler: { scheduleNotificationAsync: (id: string) => id },
    ExpoNotificationChannelManager: {
      setNotificationChannelAsync: (_id: string, channel: object) => channel,
    },
    ExponentImagePicker: {
      ...createPicker(device),
      getCameraPermissionsAsync: cameraHeld,
      requestCameraPermissionsAsync: askForCamera,
      getMediaLibraryPermissionsAsync: photosHeld,
      requestMediaLibraryPermissionsAsync: askForPhotos,
    },
    ExpoImageManipulator: { manipulate: () => createManipulator(device) },
    ExpoImage: { Image: engine.run('(class extends expo.SharedRef {})'), prefetch: true },
    ExpoTrackingTransparency: {
      getPermissionsAsync: trackingHeld,
      requestPermissionsAsync: askForTracking,
      getAdvertisingId: 'id',
    },
    ExpoWebBrowser: {
      getCustomTabsSupportingBrowsersAsync: { browserPackages: ['browser'], servicePackages: ['browser'] },
      openBrowserAsync: { type: platform === 'ios' ? 'cancel' : 'opened' },
    },
    ExpoVideo: {
      isPictureInPictureSupported: false,
      VideoPlayer: engine.run(`(class extends expo.SharedObject {
        constructor(source) {
          super();
          Object.assign(this, { source, status: 'readyToPlay', duration: 9, currentTime: 0, playing: false });
          setTimeout(() => this.emit('sourceLoad', { duration: 9 }));
        }
      })`),
    },
  };
}
