import { useEffect, useRef } from 'react';

import { NavigationService } from '@/core/navigation/NavigationService';
import { getAuthToken, isAuthLoggedIn, isAuthLoggedOut } from '@/store/auth/selectors';
import { useAppSelector } from '@/store/hooks';
import { getCurrentRoute } from '@/store/navigation/selectors';

/** Where a user without a session may be when the repeated check confirms it after all. */
const WAITING_SCREENS = ['Start', 'InitialBanner', 'Phone'];

/**
 * A session confirmed late (the server was out of reach when the app started) goes on as at a start; the code screen
 * routes by itself. A session that a later check finds ended leads to the login, wherever the user is.
 */
export function SessionRouter() {
  const isLoggedIn = useAppSelector(isAuthLoggedIn);
  const hasEnded = !useAppSelector(getAuthToken);
  const isLoggedOut = useAppSelector(isAuthLoggedOut);
  const { routeName } = useAppSelector(getCurrentRoute);
  const wasLoggedIn = useRef(isLoggedIn);
  useEffect(() => {
    if (isLoggedIn && !wasLoggedIn.current && WAITING_SCREENS.includes(routeName)) {
      NavigationService.navigate('Loading');
    }
    if (!isLoggedIn && wasLoggedIn.current && hasEnded && !isLoggedOut) NavigationService.navigate('NotMain');
    wasLoggedIn.current = isLoggedIn;
  }, [isLoggedIn, isLoggedOut, hasEnded, routeName]);
  return null;
}
