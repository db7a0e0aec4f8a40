import type { ReactNode } from 'react';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { SafeAreaView, type Edge } from 'react-native-safe-area-context';

import { colors } from '../theme/theme';

interface ScreenProps {
  children?: ReactNode;
  /** The edges at which the content keeps clear of notches and system bars. */
  edges?: readonly Edge[];
  style?: StyleProp<ViewStyle>;
}

/** The frame of a screen: a white ground that fills it, and content that nothing of the phone covers. */
export function Screen({ children, edges = ['top', 'bottom'], style }: ScreenProps) {
  return (
    <SafeAreaView edges={edges} style={[styles.frame, style]}>
      {children}
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  frame: { flex: 1, backgroundColor: colors.white },
});
