import { useEffect, useRef } from 'react';

import { NavigationService } from '@/core/navigation/NavigationService';
import { isAuthLoggedIn } from '@/store/auth/selectors';
import { useAppSelector } from '@/store/hooks';
import { getCurrentRoute } from '@/store/navigation/selectors';

/** Where a user without a session may be when the repeated check confirms it after all. */
const WAITING_SCREENS = ['Start', 'InitialBanner', 'Phone'];

/**
 * A session confirmed late (the server was out of reach when the app started) goes on as at a start. The code screen
 * routes by itself.
 */
export function SessionRouter() {
  const isLoggedIn = useAppSelector(isAuthLoggedIn);
  const { routeName } = useAppSelector(getCurrentRoute);
  const wasLoggedIn = useRef(isLoggedIn);
  useEffect(() => {
    if (isLoggedIn && !wasLoggedIn.current && WAITING_SCREENS.includes(routeName)) {
      NavigationService.navigate('Loading');
    }
    wasLoggedIn.current = isLoggedIn;
  }, [isLoggedIn, routeName]);
  return null;
}
