const { withPodfile } = require('expo/config-plugins');

/** The push, crash and analytics services come as pods: as Swift packages they refuse to be linked statically. */
module.exports = (config) =>
  withPodfile(config, (mod) => {
    mod.modResults.contents = `$RNFirebaseDisableSPM = true\n${mod.modResults.contents}`;
    return mod;
  });
