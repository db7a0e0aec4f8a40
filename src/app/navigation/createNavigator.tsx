import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { getFocusedRouteNameFromRoute } from '@react-navigation/native';
import {
  createNativeStackNavigator,
  type NativeStackNavigationOptions,
} from '@react-navigation/native-stack';
import type { ComponentType } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { createSwitchNavigator } from '@/app/navigation/createSwitchNavigator';
import { getScreen } from '@/app/navigation/getScreen';
import { OwnHeaderBack } from '@/app/navigation/OwnHeaderBack';
import type { Route } from '@/app/navigation/routeTable';
import { getTabOptions, tabBarOptions } from '@/app/navigation/tabBar';
import { colors } from '@/ui/theme/theme';

const HEADERS: Record<NonNullable<Route['header']>, NativeStackNavigationOptions> = {
  own: {
    title: '',
    headerShadowVisible: false,
    headerBackVisible: false,
    headerStyle: { backgroundColor: colors.white },
    headerLeft: ({ canGoBack }) => (canGoBack ? <OwnHeaderBack /> : null),
  },
  default: {},
  none: { headerShown: false },
};

/** The toolkit asks for a route's component when it first shows it. */
const shown = (route: Route) => {
  if (!route.routes) return { getComponent: () => getScreen(route.screen!) };
  // Made once: a navigator made anew would lose its state.
  let navigator: ComponentType | undefined;
  return { getComponent: () => (navigator ??= createNavigator(route)) };
};

function createStack({ header = 'none', routes = [] }: Route): ComponentType {
  const Stack = createNativeStackNavigator();
  const children = routes.map((route) => (
    <Stack.Screen
      key={route.name}
      name={route.name}
      options={route.routes || route.header === 'none' ? { headerShown: false } : undefined}
      {...shown(route)}
    />
  ));
  return function StackNavigator() {
    return (
      <Stack.Navigator
        screenOptions={{ contentStyle: { backgroundColor: colors.white }, ...HEADERS[header] }}
      >
        {children}
      </Stack.Navigator>
    );
  };
}

function createTabs({ name, initial, routes = [] }: Route): ComponentType {
  const Tabs = createBottomTabNavigator();
  const children = routes.map((route) => {
    const first = route.routes?.[0].name;
    return (
      <Tabs.Screen
        key={route.name}
        name={route.name}
        options={({ route: shownRoute }) => ({
          ...getTabOptions(route.name),
          // The bar belongs to a tab's first screen only.
          ...((getFocusedRouteNameFromRoute(shownRoute) ?? first) !== first && {
            tabBarStyle: { display: 'none' },
          }),
        })}
        {...shown(route)}
      />
    );
  });
  return function TabNavigator() {
    const { bottom } = useSafeAreaInsets();
    return (
      <Tabs.Navigator
        initialRouteName={initial}
        backBehavior="initialRoute"
        screenOptions={tabBarOptions(name, bottom)}
      >
        {children}
      </Tabs.Navigator>
    );
  };
}

function createSwitch({ routes = [] }: Route): ComponentType {
  const Switch = createSwitchNavigator();
  const children = routes.map((route) => (
    <Switch.Screen key={route.name} name={route.name} {...shown(route)} />
  ));
  return function RootSwitch() {
    return <Switch.Navigator>{children}</Switch.Navigator>;
  };
}

/** The navigator of a route that holds others. */
export function createNavigator(route: Route): ComponentType {
  if (route.kind === 'tabs') return createTabs(route);
  return route.kind === 'switch' ? createSwitch(route) : createStack(route);
}
