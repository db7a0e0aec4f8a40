const { withAppDelegate, withMainActivity } = require('expo/config-plugins');

/** Replaces the name "main" that the generated projects start the app by; fails when it is no longer there. */
function rename(contents, pattern, name) {
  if (!pattern.test(contents)) throw new Error('The name of the root component was not found');
  return contents.replace(pattern, `$1"${name}"`);
}

module.exports = (config, name) => {
  const withAndroid = withMainActivity(config, (mod) => {
    mod.modResults.contents = rename(
      mod.modResults.contents,
      /(getMainComponentName\(\): String = )"main"/,
      name,
    );
    return mod;
  });
  return withAppDelegate(withAndroid, (mod) => {
    mod.modResults.contents = rename(mod.modResults.contents, /(withModuleName: )"main"/, name);
    return mod;
  });
};
