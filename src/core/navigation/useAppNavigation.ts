import { StackActions, useNavigation, useRoute } from '@react-navigation/native';
import { useMemo } from 'react';

import { NavigationService } from '@/core/navigation/NavigationService';
import type { RouteParams } from '@/core/navigation/routeTypes';

/** What a screen does to the road: open a route, put one in its own place, go back, change its parameters. */
interface AppNavigation {
  /** Opens a route wherever it lies; one that is open below is gone back to. */
  navigate(routeName: string, params?: RouteParams): void;
  replace(routeName: string, params?: RouteParams): void;
  goBack(): void;
  setParams(params: RouteParams): void;
}

/** The navigation of the screen that calls it. It stays the same object. */
export function useAppNavigation(): AppNavigation {
  const navigation = useNavigation();
  return useMemo(
    () => ({
      navigate: NavigationService.navigate,
      replace: (routeName, params) => navigation.dispatch(StackActions.replace(routeName, params)),
      goBack: () => {
        if (navigation.canGoBack()) navigation.goBack();
      },
      setParams: (params) => navigation.setParams(params as never),
    }),
    [navigation],
  );
}

/** The parameters that the screen was opened with. */
export const useRouteParams = <P extends object>(): Partial<P> => (useRoute().params ?? {}) as Partial<P>;
