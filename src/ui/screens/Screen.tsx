import type { ReactNode } from 'react';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { SafeAreaView, type Edge } from 'react-native-safe-area-context';

import { colors } from '../theme/theme';
import { TakenEdges, useFreeEdges } from './TakenEdges';

interface ScreenProps {
  children?: ReactNode;
  /** The edges at which the content keeps clear of notches and system bars, unless a header or tab bar does. */
  edges?: readonly Edge[];
  style?: StyleProp<ViewStyle>;
}

const BOTH: readonly Edge[] = ['top', 'bottom'];

/** The frame of a screen: a white ground that fills it, and content that nothing of the phone covers. */
export function Screen({ children, edges = BOTH, style }: ScreenProps) {
  return (
    <SafeAreaView edges={useFreeEdges(edges)} style={[styles.frame, style]}>
      <TakenEdges edges={edges}>{children}</TakenEdges>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  frame: { flex: 1, backgroundColor: colors.white },
});
