import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { colors } from '../theme/theme';

interface Props {
  /** The ground below notches and system bars. */
  safeAreaColor?: string;
  layout?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** A white block that keeps clear of notches and system bars; without children, a spacer for them. */
export function SafeAreaContainer({ safeAreaColor, layout, children }: Props) {
  return (
    <SafeAreaView style={{ backgroundColor: safeAreaColor }}>
      <View style={[styles.block, layout]}>{children}</View>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({ block: { width: '100%', backgroundColor: colors.white } });
