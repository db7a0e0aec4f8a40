import { Platform } from 'react-native';
import * as WebBrowser from 'expo-web-browser';

export const inAppBrowser = {
  /** An Android phone may have no browser that can show a page within another app. */
  async isAvailable(): Promise<boolean> {
    if (Platform.OS === 'ios') return true;
    const { browserPackages } = await WebBrowser.getCustomTabsSupportingBrowsersAsync();
    return browserPackages.length > 0;
  },
  /** On an iPhone it ends when the user closes the page. */
  async open(url: string): Promise<void> {
    await WebBrowser.openBrowserAsync(url, {
      dismissButtonStyle: 'done',
      readerMode: false,
      presentationStyle: WebBrowser.WebBrowserPresentationStyle.FULL_SCREEN,
      enableBarCollapsing: true,
      showTitle: true,
      enableDefaultShareMenuItem: true,
    });
  },
};
