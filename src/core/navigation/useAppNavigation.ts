import { NavigationRouteContext, StackActions, useNavigation, useRoute } from '@react-navigation/native';
import { use, useMemo } from 'react';

import { NavigationService } from '@/core/navigation/NavigationService';
import type { FoundParams, OpenWith, RouteName } from '@/core/navigation/routes';

type Open = <Name extends RouteName>(routeName: Name, ...params: OpenWith<Name>) => void;

/** What a screen does to the road: open a route, put one in its own place, go back, change its parameters. */
interface AppNavigation<Own extends RouteName> {
  /** Opens a route wherever it lies; one that is open below is gone back to. */
  navigate: Open;
  /** Opens a route over this one, also a second time. */
  push: Open;
  /** Opens a route in the place of this one. */
  replace: Open;
  /** Goes back to a route that is open below; one that isn't open takes the place of this one. */
  returnTo: Open;
  /** Opens a route for good: where this screen was open, the stack is at its beginning again. */
  leaveFor: Open;
  /** Nothing happens once another screen is shown in its place. */
  goBack(): void;
  setParams(params: FoundParams<Own>): void;
}

/**
 * The navigation of the screen that calls it. It stays the same object. Whoever changes parameters names the route:
 * `useAppNavigation<'Chat'>()`.
 */
export function useAppNavigation<Own extends RouteName = RouteName>(): AppNavigation<Own> {
  const navigation = useNavigation();
  const ownKey = use(NavigationRouteContext)?.key;
  return useMemo(() => {
    /** Another stack's routes are opened by name: the tab changes. */
    const openHere =
      (action: typeof StackActions.push | typeof StackActions.replace | typeof StackActions.popTo): Open =>
      (routeName, ...params) => {
        const { type, routeNames } = navigation.getState() ?? {};
        if (type === 'stack' && routeNames?.includes(routeName as never))
          navigation.dispatch(action(routeName, params[0]));
        else NavigationService.navigate(routeName, ...params);
      };
    return {
      navigate: NavigationService.navigate,
      push: openHere(StackActions.push),
      replace: openHere(StackActions.replace),
      returnTo: openHere(StackActions.popTo),
      leaveFor: (routeName, ...params) => {
        const { routes, routeNames } = navigation.getState() ?? {};
        NavigationService.navigate(routeName, ...params);
        if (!routes || routeNames?.includes(routeName as never)) return;
        const [first] = routes;
        navigation.dispatch(StackActions.popTo(first.name, first.params));
      },
      goBack: () => {
        const state = navigation.getState();
        // The answer that it waited for may come when the user has gone on by themselves.
        const isLeft = ownKey && state?.routes[state.index].key !== ownKey;
        if (!isLeft && navigation.canGoBack()) navigation.goBack();
      },
      setParams: (params) => navigation.setParams(params as never),
    };
  }, [navigation, ownKey]);
}

/** The parameters that the screen was opened with: `useRouteParams<'Order'>()`. */
export const useRouteParams = <Name extends RouteName>() => (useRoute().params ?? {}) as FoundParams<Name>;
