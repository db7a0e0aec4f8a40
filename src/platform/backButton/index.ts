import { BackHandler } from 'react-native';

/**
 * The hardware back button. The newest listener is asked first; one that returns true has dealt with the press.
 * Returns the way to stop listening.
 */
export function onBackButton(listener: () => boolean): () => void {
  const subscription = BackHandler.addEventListener('hardwareBackPress', listener);
  return () => subscription.remove();
}

/** The navigation container of a phone listens by itself. */
export const isBackButtonLeftToApp = false;
