import { StyleSheet, View, type ViewProps } from 'react-native';

import { colors, spaces } from '../theme/theme';

/** Below what scrolls, so that it covers nothing: what one does there most often. */
export const BottomBar = ({ style, ...rest }: ViewProps) => <View {...rest} style={[styles.bar, style]} />;

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    gap: spaces.m,
    paddingHorizontal: spaces.l,
    paddingVertical: spaces.s,
    borderTopWidth: 1,
    borderColor: colors.line,
    backgroundColor: colors.white,
  },
});
