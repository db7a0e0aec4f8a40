import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { colors, rem, spaces } from '@/ui/theme/theme';

interface Props {
  /** Stands above the window. */
  children: ReactNode;
}

const CORNERS = [
  { top: 0, left: 0, borderTopWidth: rem(0.2), borderLeftWidth: rem(0.2) },
  { top: 0, right: 0, borderTopWidth: rem(0.2), borderRightWidth: rem(0.2) },
  { bottom: 0, left: 0, borderBottomWidth: rem(0.2), borderLeftWidth: rem(0.2) },
  { bottom: 0, right: 0, borderBottomWidth: rem(0.2), borderRightWidth: rem(0.2) },
];

/** Dims everything but the window that the code belongs in. */
export const ScanFrameMask = ({ children }: Props) => (
  <View style={styles.mask}>
    <View style={[styles.dim, styles.top]}>{children}</View>
    <View style={styles.middle}>
      <View style={styles.dim} />
      <View style={styles.window}>
        {CORNERS.map((corner, index) => (
          <View key={index} style={[styles.corner, corner]} />
        ))}
      </View>
      <View style={styles.dim} />
    </View>
    <View style={styles.dim} />
  </View>
);

const WINDOW = rem(12.5);

const styles = StyleSheet.create({
  mask: { ...StyleSheet.absoluteFill },
  dim: { flex: 1, backgroundColor: 'rgba(0, 0, 0, 0.5)' },
  top: { justifyContent: 'flex-end', paddingHorizontal: spaces.l, paddingBottom: spaces.m },
  middle: { height: WINDOW, flexDirection: 'row' },
  window: { width: WINDOW },
  corner: { position: 'absolute', width: rem(2), height: rem(2), borderColor: colors.white },
});
