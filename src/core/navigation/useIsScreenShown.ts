import { NavigationContext } from '@react-navigation/native';
import { use, useCallback, useSyncExternalStore } from 'react';

const always = () => true;

/** Whether the user sees the screen around the caller; outside of screens, always. */
export function useIsScreenShown(): boolean {
  const navigation = use(NavigationContext);
  const subscribe = useCallback(
    (tell: () => void) => {
      const stops = [navigation?.addListener('focus', tell), navigation?.addListener('blur', tell)];
      return () => stops.forEach((stop) => stop?.());
    },
    [navigation],
  );
  const read = navigation?.isFocused ?? always;
  return useSyncExternalStore(subscribe, read, read);
}
