const expo = require('eslint-config-expo/flat');

/** These exist for phones only, or behave otherwise in a browser: a folder of `platform` stands between. */
const DEVICE_PACKAGES = {
  group: ['expo-*', '@react-native-firebase/*', 'react-native-adjust', 'react-native-yamap-plus'],
  message: 'Packages of the device are imported in src/platform only, beside a twin for the browser.',
};

/** What the kit wraps for the phone, each with a lighter twin for the browser. */
const KIT_PACKAGES = {
  group: ['expo-image', 'react-native-keyboard-controller', 'react-native-reanimated'],
  message: 'The kit (src/ui) has a piece of its own for this, and a lighter twin for the browser.',
};

const lookUps = (folder, patterns) => ({
  files: [`src/${folder}/**/*.{ts,tsx}`],
  rules: { 'no-restricted-imports': ['error', { patterns }] },
});

const unknownTo = (folder, ...others) => ({
  group: others.map((other) => `@/${other}/**`),
  message: `What lies in src/${folder} doesn't know this folder.`,
});

/** Look-ups go one way: app → features → ui, store → core → platform. */
const LOOK_UPS = [
  lookUps('platform', [unknownTo('platform', 'core', 'store', 'ui', 'features', 'app')]),
  lookUps('core', [unknownTo('core', 'store', 'ui', 'features', 'app'), DEVICE_PACKAGES]),
  lookUps('store', [unknownTo('store', 'ui', 'features', 'app'), DEVICE_PACKAGES]),
  lookUps('ui', [
    unknownTo('ui', 'store', 'features', 'app'),
    { ...DEVICE_PACKAGES, group: [...DEVICE_PACKAGES.group, '!expo-image'] },
  ]),
  lookUps('features', [
    unknownTo('features', 'app'),
    DEVICE_PACKAGES,
    KIT_PACKAGES,
    {
      group: ['@/features/*/*/**'],
      message: 'A feature lends others what lies at its top, and names its own files by ./ and ../',
    },
  ]),
  lookUps('app', [DEVICE_PACKAGES, KIT_PACKAGES]),
];

module.exports = [
  ...expo,
  { ignores: ['dist/**', 'android/**', 'ios/**', '.expo/**', 'test-results/**', 'scratch/**'] },
  {
    rules: {
      eqeqeq: ['error', 'always', { null: 'ignore' }],
      // A screen and a text table are read when they are first needed.
      '@typescript-eslint/no-require-imports': 'off',
      'no-console': ['error', { allow: ['warn', 'error', 'log'] }],
    },
  },
  ...LOOK_UPS,
];
