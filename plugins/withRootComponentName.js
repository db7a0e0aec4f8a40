const { withAppDelegate, withMainActivity } = require('expo/config-plugins');

const replaceIn = (contents, pattern, text) => {
  if (!pattern.test(contents)) throw new Error('The place of the root component’s name was not found');
  return contents.replace(pattern, text);
};

/** The generated projects start the root component "main"; this names the one that the app registers. */
module.exports = (config, name) => {
  const withAndroid = withMainActivity(config, (mod) => {
    mod.modResults.contents = replaceIn(
      mod.modResults.contents,
      /(getMainComponentName\(\): String = )"main"/,
      `$1"${name}"`,
    );
    return mod;
  });
  return withAppDelegate(withAndroid, (mod) => {
    // An iPhone's scene starts the app, and asks the delegate for the name.
    mod.modResults.contents = replaceIn(
      mod.modResults.contents,
      /^ *var reactNativeFactory: .*\n/m,
      `$&  var reactNativeFactoryModuleName: String { "${name}" }\n`,
    );
    return mod;
  });
};
