import { Linking } from 'react-native';

export const links = {
  canOpen: (url: string): Promise<boolean> => Linking.canOpenURL(url).catch(() => false),
  /** Opens a link only when the system says that it can; tells whether it did. */
  async open(url: string): Promise<boolean> {
    if (!url || !(await links.canOpen(url))) return false;
    return Linking.openURL(url).then(
      () => true,
      () => false,
    );
  },
  openSettings: (): Promise<void> => Linking.openSettings().catch(() => undefined),
};
