const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// The reader of marking codes in a browser.
config.resolver.assetExts.push('wasm');

// A module runs when it is first used, so a start pays only for the screens that it shows.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});

// Gestures take the animation engine along if they find it. A browser needs neither together, and would load
// more of it than of the app.
const isGesture = /node_modules.react-native-gesture-handler/;
config.resolver.resolveRequest = (context, name, platform) =>
  platform === 'web' && name === 'react-native-reanimated' && isGesture.test(context.originModulePath)
    ? { type: 'empty' }
    : context.resolveRequest(context, name, platform);

// A build holds its settings as text: one with other settings must not take its modules from an earlier one.
config.cacheVersion += JSON.stringify(
  Object.entries(process.env)
    .filter(([name]) => name.startsWith('EXPO_PUBLIC_'))
    .sort(),
);

module.exports = config;
