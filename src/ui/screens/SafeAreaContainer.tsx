import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { SafeAreaView, type Edge } from 'react-native-safe-area-context';

import { colors } from '../theme/theme';
import { TakenEdges, useFreeEdges } from './TakenEdges';

interface Props {
  /** The ground below notches and system bars. */
  safeAreaColor?: string;
  layout?: StyleProp<ViewStyle>;
  /** Where on the screen the block stands. */
  edge?: 'top' | 'bottom';
  children?: ReactNode;
}

const EDGES: Record<'top' | 'bottom', Edge[]> = { top: ['top'], bottom: ['bottom'] };

/**
 * A white block at an edge of the screen that keeps clear of what the phone has there; without children, a spacer for
 * it. Below a header or within another such block it adds nothing.
 */
export function SafeAreaContainer({ safeAreaColor, layout, edge = 'top', children }: Props) {
  return (
    <SafeAreaView
      edges={useFreeEdges(EDGES[edge])}
      style={[styles.frame, { backgroundColor: safeAreaColor }]}
    >
      <TakenEdges edges={EDGES[edge]}>
        <View style={[styles.block, layout]}>{children}</View>
      </TakenEdges>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  // A button in it may reach over its edge.
  frame: { zIndex: 1 },
  block: { width: '100%', backgroundColor: colors.white },
});
