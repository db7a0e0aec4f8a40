import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { MissingSettings } from '@/app/screens/MissingSettings';
import { useServerSettings } from '@/app/screens/useServerSettings';
import { whatNext } from '@/app/screens/whatNext';
import { enterApp } from '@/app/session/enterApp';
import { appStart } from '@/core/start/appStart';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import {
  getAuthID,
  getAuthToken,
  isAuthFetching,
  isAuthLoggedIn,
  isAuthReady,
  shouldShowInitialBanner,
} from '@/store/auth/selectors';
import * as sessionAhead from '@/store/auth/sessionAhead';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { Cities } from '@/ui/pictures/Cities';
import { Logo } from '@/ui/pictures/Logo';
import { ProgressLine } from '@/ui/states/ProgressLine';
import { Screen } from '@/ui/screens/Screen';
import { screen } from '@/ui/theme/theme';

/** Does what comes next, until the start is over. */
function useStart() {
  const dispatch = useAppDispatch();
  const { replace } = useAppNavigation();
  const [hasChecked, setChecked] = useState(false);
  const hasSession = useAppSelector((state) => Boolean(getAuthID(state) && getAuthToken(state)));
  const shouldShowBanner = useAppSelector(shouldShowInitialBanner);
  const next = whatNext({
    isStoreReady: useAppSelector(isAuthReady),
    hasSettings: useServerSettings(),
    isFetching: useAppSelector(isAuthFetching),
    hasChecked,
    isLoggedIn: useAppSelector(isAuthLoggedIn),
  });

  const isChecking = useRef(false);
  const isOver = useRef(false);
  useEffect(() => {
    if (next === 'wait' || isOver.current) return;
    if (next === 'check') {
      if (isChecking.current) return;
      isChecking.current = true;
      void Promise.resolve(dispatch(sessionAhead.check())).then(() => setChecked(true));
      return;
    }
    isOver.current = true;
    if (next === 'enter') {
      dispatch(enterApp());
      return;
    }
    replace(shouldShowBanner ? 'InitialBanner' : 'Start');
    // Without the server a stored session is still to be checked: only that goes on.
    if (!hasSession) appStart.end();
  }, [next, dispatch, replace, shouldShowBanner, hasSession]);
}

/** Checks a stored session and opens what follows from it. */
export function LoadingScreen() {
  useStart();
  return (
    <>
      {picture}
      <MissingSettings />
    </>
  );
}

const styles = StyleSheet.create({
  pictures: { flex: 1, justifyContent: 'flex-end' },
  logo: { position: 'absolute', top: '15%', left: 0, right: 0, alignItems: 'center' },
});

/** Made once: none of the screen's inputs changes what it shows. */
const picture = (
  <Screen edges={['bottom']}>
    <View style={styles.pictures}>
      <View style={styles.logo}>
        <Logo />
      </View>
      <Cities width={screen.width} />
    </View>
    <ProgressLine />
  </Screen>
);
