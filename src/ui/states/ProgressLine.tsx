import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';

import { colors, screen } from '../theme/theme';
import { useNativeDriver } from '../gestures/useNativeDriver';

const RUN = 7000;

/** A bar that runs once across the screen and then stays full. */
export function ProgressLine() {
  const [share] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const run = Animated.timing(share, {
      toValue: 1,
      duration: RUN,
      easing: Easing.inOut(Easing.ease),
      useNativeDriver,
    });
    run.start();
    return () => run.stop();
  }, [share]);
  const translateX = share.interpolate({ inputRange: [0, 1], outputRange: [-screen.width, 0] });
  return (
    <View style={styles.track} role="progressbar">
      <Animated.View style={[styles.bar, { transform: [{ translateX }] }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  track: { height: 4, borderRadius: 3, backgroundColor: colors.light, overflow: 'hidden' },
  bar: { height: 4, width: screen.width, borderRadius: 3, backgroundColor: colors.green },
});
