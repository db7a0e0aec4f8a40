import { useEffect, useState } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';

import { colors, screen } from '../theme/theme';

/** A bar that runs once across the screen and then stays full. The browser moves it, also while the page is busy. */
export function ProgressLine() {
  const [isRunning, setRunning] = useState(false);
  useEffect(() => {
    const frame = requestAnimationFrame(() => setRunning(true));
    return () => cancelAnimationFrame(frame);
  }, []);
  return (
    <View style={styles.track} role="progressbar">
      <View style={[styles.bar, isRunning && styles.full]} />
    </View>
  );
}

const run = {
  transitionProperty: 'transform',
  transitionDuration: '7s',
  transitionTimingFunction: 'ease-in-out',
} as ViewStyle;

const styles = StyleSheet.create({
  track: { height: 4, borderRadius: 3, backgroundColor: colors.light, overflow: 'hidden' },
  bar: {
    ...run,
    height: 4,
    width: screen.width,
    borderRadius: 3,
    backgroundColor: colors.green,
    transform: [{ translateX: -screen.width }],
  },
  full: { transform: [{ translateX: 0 }] },
});
