import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { colors, radii, rem, spaces } from '@/ui/theme/theme';

interface Props {
  picture: ReactNode;
  children: ReactNode;
  hideTopLine?: boolean;
}

/** The place of a picture and what belongs beside it. */
export const ProductLine = ({ picture, children, hideTopLine }: Props) => (
  <View style={[styles.line, !hideTopLine && styles.divided]}>
    <View style={styles.picture}>{picture}</View>
    <View style={styles.texts}>{children}</View>
  </View>
);

export const PICTURE_SIZE = rem(5.333);

const styles = StyleSheet.create({
  line: { flexDirection: 'row', gap: spaces.m, paddingVertical: spaces.m },
  divided: { borderTopWidth: 1, borderColor: colors.line },
  picture: {
    width: PICTURE_SIZE,
    height: PICTURE_SIZE,
    borderRadius: radii.field,
    overflow: 'hidden',
  },
  texts: { flex: 1, gap: spaces.xs },
});
