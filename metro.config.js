const { getDefaultConfig } = require('expo/metro-config');
const { join } = require('node:path');

const { createModuleIdFactory } = require('./scripts/lateModules.cjs');

const config = getDefaultConfig(__dirname);

// The reader of marking codes in a browser.
config.resolver.assetExts.push('wasm');

// A browser does by itself what these do for phones; the originals would be a tenth of the first page.
const LIGHT_PACKAGES = {
  'react-native-svg': 'svg.tsx',
  '@expo/vector-icons/FontAwesome': 'FontAwesome.tsx',
  '@expo/vector-icons/MaterialIcons': 'MaterialIcons.tsx',
};
config.resolver.resolveRequest = (context, name, platform) =>
  platform === 'web' && Object.hasOwn(LIGHT_PACKAGES, name)
    ? { type: 'sourceFile', filePath: join(__dirname, 'src/platform/lightPackages', LIGHT_PACKAGES[name]) }
    : context.resolveRequest(context, name, platform);

config.serializer.createModuleIdFactory = createModuleIdFactory;

// Half the words of most languages are letters that would take six characters each.
config.transformer.minifierConfig = {
  ...config.transformer.minifierConfig,
  output: { ...config.transformer.minifierConfig?.output, ascii_only: false },
};

// A build holds its settings as text: one with other settings must not take its modules from an earlier one.
config.cacheVersion += JSON.stringify(
  Object.entries(process.env)
    .filter(([name]) => name.startsWith('EXPO_PUBLIC_'))
    .sort(),
);

/** The stand-in's signing key is known to everybody, so the real marketplace gets none but its own. */
function checkSigningKey(platform) {
  const device = platform === 'ios' ? 'IOS' : 'ANDROID';
  const ownName = `EXPO_PUBLIC_SIGNING_KEY_${device}${process.env.EXPO_PUBLIC_IS_DEV === 'true' ? '_DEV' : ''}`;
  const isForStandIn = process.env.EXPO_PUBLIC_API_ORIGIN;
  if (isForStandIn || process.env.EXPO_PUBLIC_SIGNING_KEY || process.env[ownName]) return;
  throw new Error(
    `A build for the real marketplace needs its own signing key: set EXPO_PUBLIC_SIGNING_KEY or ${ownName}. ` +
      'A build for the stand-in names its EXPO_PUBLIC_API_ORIGIN. See .env.example.',
  );
}

config.transformer.getTransformOptions = async (_entries, { dev, platform }) => {
  if (!dev) checkSigningKey(platform);
  // A module runs when it is first used, so a start pays only for the screens that it shows.
  return { transform: { experimentalImportSupport: true, inlineRequires: true } };
};

module.exports = config;
