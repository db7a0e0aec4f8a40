import { useEffect, useRef } from 'react';

import { getHome } from '@/app/session/enterApp';
import { NavigationService } from '@/core/navigation/NavigationService';
import { getAuthToken, isAuthLoggedIn, isAuthLoggedOut } from '@/store/auth/selectors';
import { useAppSelector } from '@/store/hooks';
import { getCurrentRoute } from '@/store/navigation/selectors';

/** Where a user without a session may be when the repeated check confirms it after all. */
const WAITING_SCREENS = ['Start', 'InitialBanner', 'Phone'];

/**
 * A session confirmed late (the server was out of reach when the app started) goes on as at a start; the code screen
 * routes by itself. A later check may find that a colleague has given the user a role with other tabs: it leads to those.
 * One that finds the session ended leads to the login, wherever the user is.
 */
export function SessionRouter() {
  const isLoggedIn = useAppSelector(isAuthLoggedIn);
  const hasEnded = !useAppSelector(getAuthToken);
  const isLoggedOut = useAppSelector(isAuthLoggedOut);
  const { routeName } = useAppSelector(getCurrentRoute);
  const home = useAppSelector((state) => (isLoggedIn ? getHome(state) : undefined));
  const formerHome = useRef(home);
  useEffect(() => {
    const former = formerHome.current;
    formerHome.current = home;
    const mustMove = former
      ? home !== former && routeName !== 'Loading'
      : WAITING_SCREENS.includes(routeName);
    if (home && mustMove) NavigationService.navigate('Loading');
    if (!home && former && hasEnded && !isLoggedOut) NavigationService.navigate('NotMain');
  }, [home, isLoggedOut, hasEnded, routeName]);
  return null;
}
