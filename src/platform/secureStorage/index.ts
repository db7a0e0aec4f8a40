import * as SecureStore from 'expo-secure-store';

/** The device's secure storage, for secrets that outlive the process. A browser has none. */
export const secureStorage = {
  getItem: (key: string): Promise<string | null> => SecureStore.getItemAsync(key),
  setItem: (key: string, value: string): Promise<void> =>
    SecureStore.setItemAsync(key, value, {
      // A message or a position may start the app while the iPhone is locked.
      keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK,
    }),
  removeItem: (key: string): Promise<void> => SecureStore.deleteItemAsync(key),
};
