import '@/platform/toolkit';
import FontAwesome from '@expo/vector-icons/FontAwesome';
import { AppRegistry, LogBox } from 'react-native';

import { AppRoot } from '@/app/AppRoot';
import { appConfig } from '@/core/config/appConfig';
import { device } from '@/platform/device';
// Loaded with the app, since a phone starts it without its screens to hand over a message or a position.
import '@/platform/location';
import { initMaps } from '@/platform/maps';
import '@/platform/services';
import { settings } from '@/platform/settings';

/** Known notices of the toolkit that say nothing to us. */
const KNOWN_NOTICES = [
  'isMounted(...) is deprecated',
  'No native permissions',
  'Remote debugger is in a background tab',
  'currentlyFocusedField is deprecated',
  'Non-serializable values were found in the navigation state',
];

/** Draws the app; its first requests are under way. */
export function registerApp() {
  LogBox.ignoreLogs(KNOWN_NOTICES);
  initMaps(settings.mapKey);
  AppRegistry.registerComponent(appConfig.indexName, () => AppRoot);
  // A phone's shell starts the component by its name; a page has nobody to do so.
  if (device.isBrowser) {
    AppRegistry.runApplication(appConfig.indexName, { rootTag: document.getElementById('root') });
  }
  // An icon that is drawn before its font is there would be drawn again.
  FontAwesome.loadFont().catch(() => undefined);
}
