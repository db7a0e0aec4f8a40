import { cpSync, mkdirSync, mkdtempSync, readFileSync, rmSync, symlinkSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

import { checkRelease } from './checkRelease.mjs';
import { SECRETS } from './secrets.mjs';
import { expo, root, runNode } from './tools.mjs';

const LEFT_OUT = ['.git', '.expo', 'node_modules', 'dist', 'android', 'ios'].map((name) => join(root, name));
const readJson = (file) => JSON.parse(readFileSync(file, 'utf8'));

/** The settings of a release, which has a key of its own and the push and crash services. */
const RELEASE = {
  ...SECRETS,
  GOOGLE_SERVICES_ANDROID: './google-services.json',
  GOOGLE_SERVICES_IOS: './GoogleService-Info.plist',
};

/** As empty as the generator takes them. */
function writeServiceSettings(folder) {
  writeFileSync(join(folder, RELEASE.GOOGLE_SERVICES_ANDROID), '{}');
  writeFileSync(join(folder, RELEASE.GOOGLE_SERVICES_IOS), '<plist version="1.0"><dict></dict></plist>');
}

/** What both builds put into the app: its settings, for its own packages to read. */
async function writeAppConfig(folder) {
  const assets = join(folder, 'android/app/src/main/assets');
  mkdirSync(assets, { recursive: true });
  return runNode(['node_modules/expo-constants/scripts/getAppConfig.js', folder, assets], {
    cwd: folder,
    env: RELEASE,
  });
}

/** What the build of an iPhone does first: code for all packages at once. */
const generateForIos = (folder) =>
  runNode(
    [
      'node_modules/react-native/scripts/generate-codegen-artifacts.js',
      '-p',
      '.',
      '-t',
      'ios',
      '-o',
      'code/ios',
    ],
    { cwd: folder },
  );

/** What the build for Android does first, a package at a time. */
async function generateForAndroid(folder) {
  const search = [
    '-e',
    "require('expo/bin/autolinking')",
    '',
    'react-native-config',
    '--json',
    '--platform',
    'android',
  ];
  const found = await runNode(search, { cwd: folder });
  if (!found.isOk) return found;

  const packages = Object.values(JSON.parse(found.output).dependencies).flatMap(({ root: source }) => {
    const { codegenConfig } = readJson(join(source, 'package.json'));
    return codegenConfig && !codegenConfig.includesGeneratedCode ? [{ source, ...codegenConfig }] : [];
  });
  const results = await Promise.all(
    packages.map(async ({ name, source, jsSrcsDir = '.', android }) => {
      const output = join(folder, 'code/android', name);
      const schema = join(output, 'schema.json');
      mkdirSync(output, { recursive: true });
      const read = await runNode([
        'node_modules/@react-native/codegen/lib/cli/combine/combine-js-to-schema-cli.js',
        ...['--platform', 'android', '--exclude', 'NativeSampleTurboModule'],
        ...[schema, join(source, jsSrcsDir)],
      ]);
      if (!read.isOk) return read;
      return runNode([
        'node_modules/react-native/scripts/generate-specs-cli.js',
        ...['--platform', 'android', '--schemaPath', schema, '--outputDir', output],
        ...[
          '--libraryName',
          name,
          '--javaPackageName',
          android?.javaPackageName ?? 'com.facebook.fbreact.specs',
        ],
      ]);
    }),
  );
  return results.find(({ isOk }) => !isOk) ?? { isOk: packages.length > 0, output: 'No packages were found' };
}

/**
 * Generates the native projects of a release from the app's settings in a folder that is thrown away, looks for what the
 * stores would refuse, and lets React Native's code generators read every package, as the builds would: one package
 * that they can't read stops them all.
 */
export async function checkNativeProjects() {
  const folder = mkdtempSync(join(tmpdir(), 'shop-native-'));
  try {
    cpSync(root, folder, { recursive: true, filter: (source) => !LEFT_OUT.includes(source) });
    symlinkSync(join(root, 'node_modules'), join(folder, 'node_modules'));
    writeServiceSettings(folder);
    const projects = await runNode([join(root, expo), 'prebuild', '--no-install'], {
      cwd: folder,
      env: RELEASE,
    });
    if (!projects.isOk) return [projects];
    const settings = await writeAppConfig(folder);
    if (!settings.isOk) return [settings];
    return [
      ...checkRelease(folder),
      ...(await Promise.all([generateForIos(folder), generateForAndroid(folder)])),
    ];
  } finally {
    rmSync(folder, { recursive: true, force: true });
  }
}
