// These packages ship as modules, so Jest has to transform them as it does our own code.
const transformed = [
  '(jest-)?react-native',
  '@react-native(-community)?',
  'expo(nent)?',
  '@expo(nent)?/.*',
  '@expo-google-fonts/.*',
  'react-navigation',
  '@react-navigation/.*',
  'react-redux',
  '@reduxjs',
  'immer',
  'reselect',
  'redux.*',
  '@noble/.*',
  'axios',
  'i18n-js',
  'react-native-.*',
];

module.exports = {
  preset: 'jest-expo',
  testPathIgnorePatterns: ['/node_modules/', '/dist/', '/e2e/'],
  moduleNameMapper: { '^@/(.*)$': '<rootDir>/src/$1' },
  transformIgnorePatterns: [`node_modules/(?!(${transformed.join('|')}))`],
  setupFiles: ['<rootDir>/jest.setup.js'],
};
