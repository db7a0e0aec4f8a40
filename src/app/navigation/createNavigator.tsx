import { createBottomTabNavigator, type BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { getFocusedRouteNameFromRoute, useIsFocused } from '@react-navigation/native';
import {
  createNativeStackNavigator,
  type NativeStackNavigationOptions,
} from '@react-navigation/native-stack';
import type { ComponentType, ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Edge } from 'react-native-safe-area-context';

import { getScreen } from '@/app/navigation/getScreen';
import type { Route } from '@/app/navigation/routeTable';
import { TabBar } from '@/app/navigation/TabBar';
import { HeaderLeft } from '@/ui/screens/HeaderLeft';
import { ScreenBoundary } from '@/ui/screens/ScreenBoundary';
import { TakenEdges } from '@/ui/screens/TakenEdges';
import { colors } from '@/ui/theme/theme';

const HEADERS: Record<NonNullable<Route['header']>, NativeStackNavigationOptions> = {
  own: {
    title: '',
    headerTitleAlign: 'center',
    headerShadowVisible: false,
    headerBackVisible: false,
    headerStyle: { backgroundColor: colors.white },
    headerLeft: ({ canGoBack }) => (canGoBack ? <HeaderLeft /> : null),
  },
  default: {},
  none: { headerShown: false },
};

interface LayoutProps {
  options: NativeStackNavigationOptions;
  children: ReactElement;
}

/** A header keeps clear of the top for the screen below it, a tab bar of the bottom. */
const BelowHeader = ({ options, children }: LayoutProps) => (
  <TakenEdges edges={options.headerShown === false ? NO_EDGES : TOP}>
    <ScreenBoundary>{children}</ScreenBoundary>
  </TakenEdges>
);
/** Of a tab's first screen: the toolkit takes it in place of the stack's own layout, not within it. */
const AboveTabBar = (props: LayoutProps) => (
  <TakenEdges edges={BOTTOM}>
    <BelowHeader {...props} />
  </TakenEdges>
);
/** The tabs lie over each other: a browser would lead the Tab key on into those below. */
function Tab({ isWhole, children }: { isWhole: boolean; children: ReactElement }) {
  return (
    <View {...{ inert: !useIsFocused() }} style={styles.tab}>
      {isWhole ? (
        <TakenEdges edges={BOTTOM}>
          <ScreenBoundary>{children}</ScreenBoundary>
        </TakenEdges>
      ) : (
        children
      )}
    </View>
  );
}
const NO_EDGES: Edge[] = [];
const TOP: Edge[] = ['top'];
const BOTTOM: Edge[] = ['bottom'];

/** The toolkit asks for a route's component when it first shows it. */
const shown = (route: Route) => {
  if (!route.routes) return { getComponent: () => getScreen(route.screen!) };
  // Made once: a navigator made anew would lose its state.
  let navigator: ComponentType | undefined;
  return { getComponent: () => (navigator ??= createNavigator(route)) };
};

function createStack({ header = 'none', animation, routes = [] }: Route): ComponentType {
  const Stack = createNativeStackNavigator();
  const isTab = header === 'own';
  const children = routes.map((route, index) => (
    <Stack.Screen
      key={route.name}
      layout={isTab && index === 0 ? AboveTabBar : undefined}
      name={route.name}
      options={route.routes || route.header === 'none' ? { headerShown: false } : undefined}
      {...shown(route)}
    />
  ));
  return function StackNavigator() {
    return (
      <Stack.Navigator
        screenLayout={BelowHeader}
        screenOptions={{ contentStyle: { backgroundColor: colors.white }, animation, ...HEADERS[header] }}
      >
        {children}
      </Stack.Navigator>
    );
  };
}

const TINTS: Record<string, string> = { CourierMain: '#f60' };

function createTabs({ name, initial, routes = [] }: Route): ComponentType {
  const Tabs = createBottomTabNavigator();
  const children = routes.map((route) => (
    <Tabs.Screen
      key={route.name}
      name={route.name}
      layout={({ children: screen }) => <Tab isWhole={!route.routes}>{screen}</Tab>}
      {...shown(route)}
    />
  ));
  /** The bar belongs to a tab's first screen only. */
  const drawBar = (props: BottomTabBarProps) => {
    const tab = props.state.routes[props.state.index];
    const first = routes.find((route) => route.name === tab.name)?.routes?.[0].name;
    return (getFocusedRouteNameFromRoute(tab) ?? first) === first && <TabBar {...props} tint={TINTS[name]} />;
  };
  return function TabNavigator() {
    return (
      <Tabs.Navigator
        initialRouteName={initial}
        backBehavior="initialRoute"
        screenOptions={{ headerShown: false }}
        tabBar={drawBar}
      >
        {children}
      </Tabs.Navigator>
    );
  };
}

/** The navigator of a route that holds others. */
export function createNavigator(route: Route): ComponentType {
  return route.kind === 'tabs' ? createTabs(route) : createStack(route);
}

const styles = StyleSheet.create({ tab: { flex: 1 } });
