import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

import { findSecrets } from './secrets.mjs';
import { root } from './tools.mjs';

const read = (...path) => readFileSync(join(...path), 'utf8');
const readJson = (...path) => JSON.parse(read(...path));
const capture = (text, pattern) => [...text.matchAll(pattern)].map(([, found]) => found);
const missing = (wanted, held) => [...new Set(wanted)].filter((one) => !held.includes(one));

/** The texts of all files below a folder whose names end so. */
const readAll = (folder, ending) =>
  existsSync(folder)
    ? readdirSync(folder, { recursive: true, withFileTypes: true })
        .filter((entry) => entry.isFile() && ending.test(entry.name))
        .map(({ name, parentPath, path }) => read(parentPath ?? path, name))
    : [];

/** Apple looks for these in the code of all packages, and wants the text whether the app ever asks or not. */
const PURPOSES = {
  NSBluetoothAlwaysUsageDescription: /\bCB(Central|Peripheral)Manager\b/,
  NSCalendarsUsageDescription: /\bEKEventStore\b/,
  NSCameraUsageDescription: /\bAVCaptureDevice\b/,
  NSContactsUsageDescription: /\bCNContactStore\b/,
  NSLocationAlwaysAndWhenInUseUsageDescription: /\brequestAlwaysAuthorization\b/,
  NSLocationWhenInUseUsageDescription: /\bCLLocationManager\b/,
  NSMicrophoneUsageDescription: /\brequestRecordPermission\b/,
  NSMotionUsageDescription: /\bCM(MotionActivityManager|Pedometer)\b/,
  NSPhotoLibraryUsageDescription: /\bPHPhotoLibrary\b/,
  NSSpeechRecognitionUsageDescription: /\bSFSpeechRecognizer\b/,
  NSUserTrackingUsageDescription: /\bATTrackingManager\b/,
};

/** A store wants a reason for each of these, which this app has for none. */
const EXPLAINED =
  /ACCESS_BACKGROUND_LOCATION|READ_MEDIA_|RECORD_AUDIO|SYSTEM_ALERT_WINDOW|MANAGE_EXTERNAL|QUERY_ALL|EXACT_ALARM|FULL_SCREEN/;

/** What the app asks its user for on Android, and may do on an iPhone while it lies behind another app. */
const PERMISSIONS = ['ACCESS_COARSE_LOCATION', 'ACCESS_FINE_LOCATION', 'CAMERA', 'POST_NOTIFICATIONS'];
const BACKGROUND_MODES = ['location', 'remote-notification'];

/** What a privacy manifest gives as its reasons, each with what it is for. */
const readReasons = (manifest) =>
  [...manifest.matchAll(/AccessedAPICategory(\w+)<\/string>([^]*?)<\/array>/g)].flatMap(([, kind, reasons]) =>
    capture(reasons, /<string>(\w+\.\d)</g).map((reason) => `${kind} ${reason}`),
  );

/** With less the release build for Android has run out of memory. */
const MEMORY = { Xmx: 4, MaxMetaspaceSize: 1 };

const LANGUAGES = readdirSync(join(root, 'locales'))
  .filter((name) => /^[a-z]{2}(-[A-Z]{2})?\.json$/.test(name))
  .map((name) => name.replace('.json', ''));

/** What would keep a release from the stores, or its users from the app. Each check tells what is wrong. */
const CHECKS = {
  'each purpose has its text in each language'({ info, ios, packages }) {
    const code = packages.flatMap((name) =>
      ['ios', 'apple'].flatMap((folder) =>
        readAll(join(root, 'node_modules', name, folder), /\.(swift|mm?)$/),
      ),
    );
    const wanted = Object.keys(PURPOSES).filter((key) => code.some((text) => PURPOSES[key].test(text)));
    const held = capture(info, /<key>(NS\w+UsageDescription)<\/key>\s*<string>[^<]/g);
    return [
      ...missing(wanted, held).map((key) => `Info.plist has no ${key}`),
      ...LANGUAGES.flatMap((language) => {
        const file = join(ios, 'Supporting', `${language}.lproj/InfoPlist.strings`);
        const texts = existsSync(file) ? capture(read(file), /^"?(\w+)"? = ".+";$/gm) : [];
        return missing(held, texts).map((key) => `${key} has no text in ${language}`);
      }),
    ];
  },

  'each reason of a package is in the privacy manifest'({ ios, packages }) {
    const wanted = packages.flatMap((name) =>
      readAll(join(root, 'node_modules', name), /^PrivacyInfo\.xcprivacy$/).flatMap(readReasons),
    );
    const held = readReasons(read(ios, 'PrivacyInfo.xcprivacy'));
    return missing(wanted, held).map((reason) => `The app gives no reason ${reason}`);
  },

  'nobody can read the builder’s secrets in the app'({ project, ios }) {
    return [...findSecrets(join(project, 'android/app/src')), ...findSecrets(ios)];
  },

  'the release build for Android has the memory that it takes'({ project }) {
    const [granted = ''] = capture(
      read(project, 'android/gradle.properties'),
      /^org\.gradle\.jvmargs=(.*)$/gm,
    );
    return Object.entries(MEMORY)
      .filter(([name, size]) => !(Number(new RegExp(`${name}=?(\\d+)g`).exec(granted)?.[1]) >= size))
      .map(([name, size]) => `${name} is less than ${size} GB`);
  },

  'what opens over the app finds its window'({ info, ios }) {
    const name = /<key>NSPrincipalClass<\/key>\s*<string>(\w+)/.exec(info)?.[1];
    const [, application = ''] = read(ios, 'AppDelegate.swift').split(`@objc(${name})\n`);
    return [
      !application.includes('override var keyWindow') && 'An iPhone may open no camera, library or page',
    ];
  },

  'the app and its services may do what they are for, and ask for nothing else'({
    info,
    main,
    manifest,
    packages,
  }) {
    const all = [
      manifest,
      ...packages.flatMap((name) =>
        readAll(join(root, 'node_modules', name, 'android/src/main'), /^AndroidManifest\.xml$/),
      ),
    ].join('\n');
    const removed = capture(manifest, /"android\.permission\.(\w+)" tools:node="remove"/g);
    const { blockedPermissions } = readJson(main, 'assets/app.config').android;
    const held = missing(capture(all, /<uses-permission\s[^>]*"android\.permission\.(\w+)"/g), removed);
    const types = capture(all, /foregroundServiceType="([^"]+)"/g).flatMap((list) => list.split('|'));
    const wanted = types.map((type) => `FOREGROUND_SERVICE_${type.replace(/[A-Z]/g, '_$&').toUpperCase()}`);
    const modes = /<key>UIBackgroundModes<\/key>\s*<array>([^]*?)<\/array>/.exec(info)?.[1] ?? '';
    return [
      ...missing(PERMISSIONS, held).map((name) => `The app can't ask for ${name}`),
      ...missing(BACKGROUND_MODES, capture(modes, /<string>([^<]+)/g)).map(
        (mode) => `An iPhone allows no ${mode} in the background`,
      ),
      ...missing(wanted, held).map((name) => `A service needs the permission ${name}`),
      ...held.filter((name) => EXPLAINED.test(name)).map((name) => `The app asks for ${name}`),
      ...missing(removed, capture(`${blockedPermissions}`, /permission\.(\w+)/g)).map(
        (name) => `Only a package keeps the app from asking for ${name}: its next version may not`,
      ),
    ];
  },

  'a new order is heard'({ ios, main }) {
    const sound = /sound: '(\w+)'/.exec(read(root, 'src/store/ordersNew/openForOrder.ts'))?.[1];
    return [join(main, 'res/raw'), ios]
      .map((folder) => join(folder, `${sound}.wav`))
      .filter((file) => !existsSync(file))
      .map((file) => `${file} is missing`);
  },

  'the phones start the component that the app registers, an iPhone in a scene'({ info, ios, main }) {
    const name = /indexName: '(\w+)'/.exec(read(root, 'src/core/config/appConfig.ts'))?.[1];
    const [activity] = readAll(join(main, 'java'), /^MainActivity\.kt$/);
    return [
      !activity.includes(`getMainComponentName(): String = "${name}"`) && `Android doesn't start ${name}`,
      !read(ios, 'AppDelegate.swift').includes(`reactNativeFactoryModuleName: String { "${name}" }`) &&
        `An iPhone doesn't start ${name}`,
      !info.includes('<key>UISceneDelegateClassName</key>') && 'Info.plist names no scene',
    ];
  },

  'both carry the version and the number of the build'({ gradle, info }) {
    const { version, build } = readJson(root, 'version.json');
    const about = info.replace(/\s+/g, '');
    return [
      !gradle.includes(`versionCode ${build}\n`) && 'Android has another number',
      !gradle.includes(`versionName "${version}"`) && 'Android has another version',
      !about.includes(`<key>CFBundleVersion</key><string>${build}</string>`) && 'iOS has another number',
      !about.includes(`<key>CFBundleShortVersionString</key><string>${version}</string>`) &&
        'iOS has another version',
    ];
  },

  'nothing of the app goes into backups'({ manifest, main }) {
    const name = /dataExtractionRules="@xml\/(\w+)"/.exec(manifest)?.[1];
    const file = join(main, `res/xml/${name}.xml`);
    const rules = existsSync(file) ? read(file) : '';
    return [
      !manifest.includes('android:allowBackup="false"') && 'Android may back the app up',
      ...['cloud-backup', 'device-transfer'].map((way) => {
        const excluded = capture(
          rules.split(`<${way}>`)[1]?.split(`</${way}>`)[0] ?? '',
          /exclude domain="(\w+)"/g,
        );
        const kept = missing(['root', 'file', 'database', 'sharedpref', 'external'], excluded);
        return kept.length > 0 && `${way} takes ${kept.join(', ')}`;
      }),
    ];
  },

  'an iPhone writes no answer to its disk'({ ios }) {
    return [!/URLCache\.shared = .*diskCapacity: 0/.test(read(ios, 'AppDelegate.swift')) && 'iOS keeps them'];
  },

  'nothing is sent in the clear'({ manifest, info }) {
    return [
      /usesCleartextTraffic="true"|networkSecurityConfig/.test(manifest) && 'Android allows plain HTTP',
      /<key>NSAllowsArbitraryLoads<\/key>\s*<true\/>/.test(info) && 'iOS allows plain HTTP',
    ];
  },

  'a release has its own key, and the push and crash services'({ gradle, ios, project }) {
    const release = gradle.split(/buildTypes \{[^]*?release \{/)[1] ?? '';
    return [
      !/^\s*signingConfig signingConfigs\.release$/m.test(release) &&
        'Android signs with the key of every project',
      ...['google-services', 'firebase.crashlytics'].map(
        (plugin) => !gradle.includes(`${plugin}'`) && `Android has no ${plugin}`,
      ),
      !existsSync(join(project, 'android/app/google-services.json')) && 'Android has no settings for them',
      !existsSync(join(ios, 'GoogleService-Info.plist')) && 'iOS has no settings for them',
      !read(ios, 'AppDelegate.swift').includes('FirebaseApp.configure()') && 'iOS starts none of them',
    ];
  },
};

/** Looks through the native projects that were generated in a folder for what would stop a release. */
export function checkRelease(project) {
  const folder = readdirSync(join(project, 'ios')).find((name) => name.endsWith('.xcodeproj'));
  const ios = join(project, 'ios', folder.replace('.xcodeproj', ''));
  const main = join(project, 'android/app/src/main');
  const parts = {
    project,
    ios,
    main,
    info: read(ios, 'Info.plist'),
    manifest: read(main, 'AndroidManifest.xml'),
    gradle: read(project, 'android/app/build.gradle'),
    packages: Object.keys(readJson(root, 'package.json').dependencies),
  };
  return Object.entries(CHECKS).map(([name, findFaults]) => {
    const faults = findFaults(parts).filter(Boolean);
    return { isOk: faults.length === 0, output: `${name}:\n  ${faults.join('\n  ')}` };
  });
}
