// A zone that changes its clocks, as most shops' do, whatever the machine's own.
process.env.TZ = 'Europe/Madrid';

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
  'react-native-.*',
];

const transformIgnorePatterns = [`node_modules/(?!(${transformed.join('|')}))`];

const app = {
  displayName: 'app',
  preset: 'jest-expo',
  testPathIgnorePatterns: ['/node_modules/', '/dist/', '/e2e/', '/marketplace/', '<rootDir>/phones/'],
  moduleNameMapper: { '^@/(.*)$': '<rootDir>/src/$1' },
  transformIgnorePatterns,
  setupFiles: ['<rootDir>/jest.setup.js'],
};

// A server of its own, which must not meet the phone's idea of fetch and forms.
const marketplace = {
  displayName: 'marketplace',
  testEnvironment: 'node',
  roots: ['<rootDir>/marketplace'],
  transform: { '\\.[jt]sx?$': ['babel-jest', { presets: ['babel-preset-expo'] }] },
  transformIgnorePatterns,
};

// Some tests start a server of their own, which takes a while on a busy machine.
module.exports = { projects: [app, marketplace], testTimeout: 30_000 };
