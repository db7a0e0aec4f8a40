const { withAppDelegate } = require('expo/config-plugins');

const START = /didFinishLaunchingWithOptions[^]*?-> Bool \{\n/;

/**
 * An iPhone writes every answer to its disk, with the address that it was asked for: customers, and the session's token.
 * Android is told so by each request.
 */
module.exports = (config) =>
  withAppDelegate(config, (mod) => {
    if (!START.test(mod.modResults.contents)) throw new Error('The start of the app was not found');
    mod.modResults.contents = mod.modResults.contents.replace(
      START,
      `$&    URLCache.shared = URLCache(memoryCapacity: 0, diskCapacity: 0)\n\n`,
    );
    return mod;
  });
