import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { colors, rem } from '@/ui/theme/theme';

interface Props {
  hasUnread?: boolean;
  /** Places it. */
  layout?: StyleProp<ViewStyle>;
}

/** Something waits to be looked at. */
export function UnreadDot({ hasUnread, layout }: Props) {
  if (!hasUnread) return null;
  return (
    <View style={[styles.ring, layout]}>
      <View style={styles.dot} />
    </View>
  );
}

const styles = StyleSheet.create({
  ring: {
    width: rem(0.6),
    height: rem(0.6),
    borderRadius: rem(0.3),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.white,
  },
  dot: { width: rem(0.4), height: rem(0.4), borderRadius: rem(0.2), backgroundColor: colors.unread },
});
