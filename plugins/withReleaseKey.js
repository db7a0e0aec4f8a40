const { withAppBuildGradle, withGradleProperties } = require('expo/config-plugins');
const { resolve } = require('node:path');

const DEBUG_KEY = 'signingConfig signingConfigs.debug';

/** Gradle reads these files as Latin-1, and a backslash or a blank at the beginning as its own signs. */
const escape = (text) =>
  text.replace(/[^!-~]|\\/g, (sign) => `\\u${sign.charCodeAt(0).toString(16).padStart(4, '0')}`);

/**
 * Signs Android releases with a key of their own in place of the one that every project is generated with, and that no
 * store takes. What the app's settings hand to a plugin goes into the app itself, for everybody to read: so this one
 * looks for the key's password in the environment.
 */
module.exports = (config) => {
  const file = process.env.ANDROID_KEYSTORE;
  if (!file) return config;
  const password = process.env.ANDROID_KEYSTORE_PASSWORD ?? '';
  const properties = {
    file: resolve(file),
    password,
    alias: process.env.ANDROID_KEY_ALIAS ?? '',
    keyPassword: process.env.ANDROID_KEY_PASSWORD || password,
  };
  const withKey = withGradleProperties(config, (mod) => {
    for (const [name, value] of Object.entries(properties)) {
      mod.modResults.push({
        type: 'property',
        key: `releaseKey.${name}`,
        value: escape(value),
      });
    }
    return mod;
  });
  return withAppBuildGradle(withKey, (mod) => {
    const [head, release] = mod.modResults.contents.split(/(?<=buildTypes \{[^]*?release \{)/);
    if (!release?.includes(DEBUG_KEY)) throw new Error('The signing of Android releases was not found');
    mod.modResults.contents =
      head.replace(
        'signingConfigs {',
        `signingConfigs {
        release {
            storeFile file(findProperty('releaseKey.file'))
            storePassword findProperty('releaseKey.password')
            keyAlias findProperty('releaseKey.alias')
            keyPassword findProperty('releaseKey.keyPassword')
        }`,
      ) + release.replace(DEBUG_KEY, 'signingConfig signingConfigs.release');
    return mod;
  });
};
