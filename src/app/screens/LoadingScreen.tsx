import { useCallback, useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { MissingSettings } from '@/app/screens/MissingSettings';
import { enterApp } from '@/app/session/enterApp';
import { appStart } from '@/core/start/appStart';
import { timers } from '@/core/time/timers';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { useForegroundCheck } from '@/core/start/useForegroundCheck';
import {
  getAuthID,
  getAuthToken,
  isAuthFetching,
  isAuthLoggedIn,
  isAuthLoggedOut,
  isAuthReady,
  shouldAuthBeRequested,
  shouldShowInitialBanner,
} from '@/store/auth/selectors';
import * as sessionActions from '@/store/auth/sessionActions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { getAPIConfig, isAPIConfigFetching, isAPIConfigReady } from '@/store/setting/selectors';
import * as settingActions from '@/store/setting/settingActions';
import type { AppThunk } from '@/store/types';
import { Cities } from '@/ui/pictures/Cities';
import { Logo } from '@/ui/pictures/Logo';
import { ProgressLine } from '@/ui/states/ProgressLine';
import { Screen } from '@/ui/screens/Screen';
import { screen } from '@/ui/theme/theme';

const RETRY_TIMER = 'loadingSettings';
const RETRY_PERIOD = 15_000;

/** The first settings are asked for before anything is drawn; a later visit has to have its own. */
let isFirstVisit = true;

const fetchSettings =
  ({ hasToBeNew = false }): AppThunk =>
  (dispatch, getState) => {
    const state = getState();
    const isThere = isAPIConfigReady(state) && !hasToBeNew;
    if (!isThere && !isAPIConfigFetching(state)) dispatch(settingActions.fetchInfo());
  };

/** Asks for the server settings, and again while they are missing: the rest of the start waits for them. */
function useServerSettings(isMissing: boolean) {
  const dispatch = useAppDispatch();
  const hasToBeNew = useRef(!isFirstVisit);
  useForegroundCheck(
    useCallback(() => {
      dispatch(fetchSettings({ hasToBeNew: hasToBeNew.current }));
      hasToBeNew.current = false;
    }, [dispatch]),
  );
  useEffect(() => {
    if (!isMissing) return;
    timers.startInterval(RETRY_TIMER, RETRY_PERIOD, () => dispatch(settingActions.fetchInfo()));
    return () => timers.clear(RETRY_TIMER);
  }, [dispatch, isMissing]);
}

/** Checks a stored session and opens what follows from it. */
export function LoadingScreen() {
  const dispatch = useAppDispatch();
  const { replace } = useAppNavigation();
  const inputs = {
    isStoreReady: useAppSelector(isAuthReady),
    isSettingsReady: useAppSelector(isAPIConfigReady),
    host: useAppSelector((state) => getAPIConfig(state).HOST),
    isFetching: useAppSelector(isAuthFetching),
    isLoggedIn: useAppSelector(isAuthLoggedIn),
    isLoggedOut: useAppSelector(isAuthLoggedOut),
    hasSession: useAppSelector((state) => Boolean(getAuthID(state) && getAuthToken(state))),
    shouldAuthorize: useAppSelector(shouldAuthBeRequested),
    shouldShowBanner: useAppSelector(shouldShowInitialBanner),
  };
  const previous = useRef(isFirstVisit ? { ...inputs, isSettingsReady: false } : undefined);
  const hasRouted = useRef(false);
  const isCheckDue = useRef(false);
  const hasChecked = useRef(false);

  useServerSettings(!inputs.isSettingsReady);

  useEffect(() => {
    isFirstVisit = false;
    const before = previous.current;
    previous.current = inputs;
    // What the first look shows may stem from before: only a change tells that this visit's settings are in.
    if (!before || hasRouted.current) return;

    const { isStoreReady, isSettingsReady, host } = inputs;
    if (isStoreReady && !isSettingsReady && host !== before.host) {
      dispatch(settingActions.fetchInfo());
      return;
    }
    if (!isSettingsReady || !isStoreReady) return;

    const becameReady = !before.isSettingsReady || !before.isStoreReady;
    if (becameReady || (inputs.isLoggedOut && !before.isLoggedOut)) isCheckDue.current = true;
    // The offline page may be checking just now: ours waits for the end of that.
    if (inputs.isFetching) return;
    if (isCheckDue.current) {
      isCheckDue.current = false;
      hasChecked.current = true;
      dispatch(sessionActions.initialCheck());
      if (inputs.hasSession) return;
    }
    if (!hasChecked.current) return;

    if (inputs.shouldAuthorize) {
      hasRouted.current = true;
      replace(inputs.shouldShowBanner ? 'InitialBanner' : 'Start');
      // Without the server a stored session is still to be checked: only that goes on.
      if (!inputs.hasSession) appStart.end();
    } else if (inputs.isLoggedIn) {
      hasRouted.current = true;
      dispatch(enterApp());
    }
  });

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
