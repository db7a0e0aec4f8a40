import { Linking } from 'react-native';

import { canOpen } from './canOpen';

export const links = {
  /**
   * Opens a link when the system can, and tells whether it did. It isn't asked before: Android denies every app that the
   * build doesn't list, its own store among them.
   */
  open: async (url: string): Promise<boolean> =>
    canOpen(url) &&
    Linking.openURL(url).then(
      () => true,
      () => false,
    ),
  openSettings: (): Promise<void> => Linking.openSettings().catch(() => undefined),
};
