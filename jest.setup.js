/* global jest */
jest.mock('@react-native-async-storage/async-storage', () =>
  require('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);

// These packages want a phone under them.
jest.mock('@/platform/attribution', () => jest.requireActual('@/platform/attribution/index.web'));
jest.mock('@/platform/services', () => jest.requireActual('@/platform/services/index.web'));
jest.mock('@/platform/notices', () => jest.requireActual('@/platform/notices/index.web'));
jest.mock('@/platform/location', () => jest.requireActual('@/platform/location/index.web'));
jest.mock('@/platform/permissions', () => jest.requireActual('@/platform/permissions/index.web'));
// Its events are the keyboard's own, which tests send.
jest.mock('react-native-keyboard-controller', () => ({
  ...require('react-native-keyboard-controller/jest'),
  KeyboardProvider: ({ children }) => children,
  KeyboardEvents: {
    addListener: (name, listener) =>
      require('react-native').Keyboard.addListener(name, ({ endCoordinates }) =>
        listener({ height: endCoordinates.height }),
      ),
  },
}));
// A busy machine takes longer than the usual second for what is waited for.
jest.mock('@testing-library/react-native', () => {
  const library = jest.requireActual('@testing-library/react-native');
  library.configure({ asyncUtilTimeout: 8000 });
  return library;
});
// Icon fonts count as loaded: otherwise each icon draws itself again after its test has ended.
jest.mock('expo-font', () => ({ ...jest.requireActual('expo-font'), isLoaded: () => true }));
// Tests begin where the first screen stands.
require('@/core/start/appStart').appStart.end();
