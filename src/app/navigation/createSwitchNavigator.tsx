import {
  createNavigatorFactory,
  type DefaultNavigatorOptions,
  type NavigationState,
  type ParamListBase,
  type Router,
  type TabNavigationState,
  TabRouter,
  type TabRouterOptions,
  useNavigationBuilder,
} from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';

import { colors } from '@/ui/theme/theme';
import { useNativeDriver } from '@/ui/gestures/useNativeDriver';

const FADE = 200;

type SwitchState = TabNavigationState<ParamListBase>;

/** A tab router that forgets a child as soon as it is left: coming back starts at its beginning. */
function SwitchRouter(options: TabRouterOptions): Router<SwitchState, never> {
  const router = TabRouter({ ...options, backBehavior: 'none' });
  return {
    ...router,
    getStateForAction(state: SwitchState, action: never, config) {
      const next = router.getStateForAction(state, action, config);
      if (!next || next.index === undefined || next.index === state.index) return next;
      const routes = next.routes.map((route, index) =>
        index === next.index ? route : { name: route.name, key: `${route.name}-${Date.now()}` },
      );
      return { ...next, routes } as typeof next;
    },
  } as Router<SwitchState, never>;
}

type Props = DefaultNavigatorOptions<
  ParamListBase,
  string | undefined,
  NavigationState,
  object,
  Record<string, never>,
  unknown
> &
  TabRouterOptions;

/** Shows one child at a time, and keeps nothing of the others. */
function SwitchNavigator({ initialRouteName, children, screenOptions }: Props) {
  const { state, descriptors, NavigationContent } = useNavigationBuilder(
    SwitchRouter as never,
    {
      initialRouteName,
      children,
      screenOptions,
    } as never,
  ) as unknown as {
    state: NavigationState;
    descriptors: Record<string, { render: () => React.ReactElement }>;
    NavigationContent: React.ComponentType<{ children: React.ReactNode }>;
  };
  const active = state.routes[state.index];
  const [first] = useState(active.key);
  return (
    <NavigationContent>
      <View style={styles.page}>
        <FadeIn key={active.key} isAtOnce={active.key === first}>
          {descriptors[active.key].render()}
        </FadeIn>
      </View>
    </NavigationContent>
  );
}

interface FadeInProps {
  /** Nothing was shown before that could make way. */
  isAtOnce: boolean;
  children: React.ReactNode;
}

function FadeIn({ isAtOnce, children }: FadeInProps) {
  const [opacity] = useState(() => new Animated.Value(isAtOnce ? 1 : 0));
  useEffect(() => {
    if (isAtOnce) return;
    Animated.timing(opacity, {
      toValue: 1,
      duration: FADE,
      easing: Easing.in(Easing.ease),
      useNativeDriver,
    }).start();
  }, [opacity, isAtOnce]);
  return <Animated.View style={[styles.page, { opacity }]}>{children}</Animated.View>;
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: colors.white } });

export const createSwitchNavigator = createNavigatorFactory(SwitchNavigator) as unknown as () => {
  Navigator: React.ComponentType<{ initialRouteName?: string; children: React.ReactNode }>;
  Screen: React.ComponentType<{
    name: string;
    component?: React.ComponentType;
    getComponent?: () => React.ComponentType;
  }>;
};
