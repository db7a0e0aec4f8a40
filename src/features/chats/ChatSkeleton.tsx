import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, useWindowDimensions, View } from 'react-native';

import { t } from '@/core/texts/i18n';
import { endless } from '@/ui/gestures/endless';
import { colors, screen } from '@/ui/theme/theme';

const ROW = 56;
const SWEEP = 500;

/** Stands in the place of a conversation that is being loaded. */
export function ChatSkeleton() {
  const { height } = useWindowDimensions();
  const [sweep] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const loop = Animated.loop(
      Animated.timing(sweep, {
        toValue: screen.width,
        duration: SWEEP,
        easing: Easing.linear,
        ...endless,
      }),
    );
    loop.start();
    return () => loop.stop();
  }, [sweep]);
  return (
    <View role="progressbar" aria-label={t('common.wait')} style={styles.page} testID="chat_skeleton">
      {Array.from({ length: Math.round(height / ROW) }, (_, index) => (
        <View key={index} style={styles.row}>
          <View style={styles.face} />
          <View style={styles.lines}>
            <View style={styles.head}>
              <View style={[styles.bar, styles.name]} />
              <View style={[styles.bar, styles.date]} />
            </View>
            <View style={[styles.bar, styles.text]} />
          </View>
        </View>
      ))}
      <Animated.View style={[styles.light, { transform: [{ translateX: sweep }] }]} />
    </View>
  );
}

const share = (percent: number) => (screen.width * percent) / 100;

const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden', paddingTop: 20, backgroundColor: colors.white },
  row: { flexDirection: 'row', height: 36, marginBottom: 20, marginLeft: share(5.625), gap: 10 },
  face: { width: 36, height: 36, borderRadius: 5, backgroundColor: colors.light },
  lines: { justifyContent: 'space-evenly' },
  head: { flexDirection: 'row', gap: 8 },
  bar: { height: 9, borderRadius: 3, backgroundColor: colors.light },
  name: { width: share(18.125) },
  date: { width: share(10), backgroundColor: colors.ground },
  text: { width: share(57.5) },
  light: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    width: share(15),
    backgroundColor: colors.white,
    opacity: 0.18,
  },
});
