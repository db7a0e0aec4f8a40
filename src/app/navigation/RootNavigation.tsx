import {
  CommonActions,
  createNavigationContainerRef,
  DefaultTheme,
  NavigationContainer,
  type ParamListBase,
} from '@react-navigation/native';
import { useEffect, useState } from 'react';

import { createNavigator } from '@/app/navigation/createNavigator';
import { findLost, findWay } from '@/app/navigation/findWay';
import { createWayBack } from '@/app/navigation/wayBack';
import { routeTable } from '@/app/navigation/routeTable';
import { getHome, serveHome } from '@/app/session/enterApp';
import { NAVIGATION } from '@/core/store/actionTypes';
import { NavigationService, type Manner } from '@/core/navigation/NavigationService';
import type { LeafRoute } from '@/core/navigation/routes';
import { screensInWork } from '@/core/navigation/screensInWork';
import { isBackButtonLeftToApp, onBackButton } from '@/platform/backButton';
import { shownScreen } from '@/platform/shownScreen';
import { isAuthLoggedIn } from '@/store/auth/selectors';
import * as sessionAhead from '@/store/auth/sessionAhead';
import { useAppDispatch } from '@/store/hooks';
import { isAPIConfigReady } from '@/store/setting/selectors';
import type { AppThunk } from '@/store/types';
import { askToLeave } from '@/ui/screens/askToLeave';
import { colors } from '@/ui/theme/theme';

const container = createNavigationContainerRef<ParamListBase>();
const wayBack = createWayBack();
const Root = createNavigator(routeTable);

const theme = {
  ...DefaultTheme,
  colors: { ...DefaultTheme.colors, background: colors.white, card: colors.white },
};

/** A container without a state can't take an action yet, which the first screen's effects may dispatch. */
function navigate(routeName: string, params?: object, manner?: Manner) {
  const root = container.isReady() ? container.getRootState() : undefined;
  if (!root) return;
  if (manner === 'notice') {
    const lost = findLost(routeTable, root, routeName, params);
    if (lost.some(({ key }) => screensInWork.has(key))) {
      // The first screen of a tab can't lie over the others.
      if (params) navigate(routeName, params, 'over');
      else askToLeave(() => navigate(routeName));
      return;
    }
  }
  const way = findWay(routeTable, root, routeName, params, manner === 'over');
  if (way.length > 0) wayBack.followLink();
  way.forEach((action) => container.dispatch(action));
}

function goBack(key?: string) {
  if (container.isReady() && container.canGoBack())
    container.dispatch({ ...CommonActions.goBack(), source: key });
}

NavigationService.setTopLevelNavigator({
  navigate,
  goBack,
  getCurrentRouteName: () => (container.isReady() ? container.getCurrentRoute()?.name : undefined),
});

const tellShown = shownScreen.serve(() =>
  container.isReady() ? container.getCurrentRoute()?.key : undefined,
);

/** Goes back on the device's button where the container doesn't do so by itself. */
export function BackButtonHandler() {
  useEffect(() => {
    if (!isBackButtonLeftToApp) return;
    return onBackButton(() => {
      if (!container.isReady() || !container.canGoBack()) return false;
      container.goBack();
      return true;
    });
  }, []);
  return null;
}

/** The tabs of a session that was confirmed before anything was drawn: there is nothing left to wait for. */
const findConfirmedHome = (): AppThunk<ReturnType<typeof getHome> | undefined> => (_dispatch, getState) => {
  const state = getState();
  if (!sessionAhead.isUntaken() || !isAuthLoggedIn(state) || !isAPIConfigReady(state)) return undefined;
  sessionAhead.take();
  return getHome(state);
};

/** The navigation container: every screen of the app, and the report of the one that is shown. */
export function RootNavigation() {
  const dispatch = useAppDispatch();
  const [home] = useState(() => dispatch(findConfirmedHome()));

  const report = () => {
    const route = container.getCurrentRoute();
    const root = container.getRootState();
    if (!route || !root) return;
    const tab = wayBack.take(root);
    if (tab) container.dispatch(CommonActions.navigate(tab));
    const payload = { routeName: route.name, key: route.key, params: route.params } as LeafRoute;
    dispatch({ type: NAVIGATION, payload });
    tellShown();
  };

  return (
    <NavigationContainer
      ref={container}
      theme={theme}
      initialState={home ? { routes: [{ name: home }] } : undefined}
      onReady={() => {
        report();
        if (home) dispatch(serveHome());
      }}
      onStateChange={report}
      documentTitle={{ enabled: false }}
    >
      <Root />
    </NavigationContainer>
  );
}
