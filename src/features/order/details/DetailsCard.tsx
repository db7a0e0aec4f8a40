import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { colors, radii, spaces } from '@/ui/theme/theme';

interface Props {
  children: ReactNode;
  layout?: StyleProp<ViewStyle>;
}

/** One subject of the order's details. */
export const DetailsCard = ({ children, layout }: Props) => (
  <View style={[styles.card, layout]}>{children}</View>
);

const styles = StyleSheet.create({
  card: {
    gap: spaces.l,
    marginBottom: spaces.m,
    padding: spaces.l,
    borderWidth: 1,
    borderColor: colors.line,
    borderRadius: radii.card,
    backgroundColor: colors.white,
  },
});
