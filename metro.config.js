const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// The reader of marking codes in a browser.
config.resolver.assetExts.push('wasm');

// A module runs when it is first used, so a start pays only for the screens that it shows.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});

module.exports = config;
