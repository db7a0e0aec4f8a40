const { withAppBuildGradle, withGradleProperties } = require('expo/config-plugins');

const DEBUG_KEY = 'signingConfig signingConfigs.debug';

/** Signs Android releases with a key of their own in place of the one that every project is generated with. */
module.exports = (config, { file, password, alias, keyPassword }) => {
  const properties = { file, password, alias, keyPassword };
  const withKey = withGradleProperties(config, (mod) => {
    for (const [name, value] of Object.entries(properties)) {
      mod.modResults.push({
        type: 'property',
        key: `releaseKey.${name}`,
        value: value.replaceAll('\\', '\\\\'),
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
