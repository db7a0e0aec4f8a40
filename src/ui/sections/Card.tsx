import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Text } from '../texts/Text';
import { colors, radii, spaces } from '../theme/theme';

interface Props {
  title?: string;
  /** Stands at the end of the title's line. */
  aside?: ReactNode;
  /** Rows that reach from edge to edge: they have their own distances. */
  isFlush?: boolean;
  children?: ReactNode;
  layout?: StyleProp<ViewStyle>;
  testID?: string;
}

/** One subject of a screen, in its frame. */
export const Card = ({ title, aside, isFlush, children, layout, testID }: Props) => (
  <View style={[styles.card, isFlush ? styles.flush : styles.padded, layout]} testID={testID}>
    {(!!title || aside) && (
      <View style={[styles.head, isFlush && styles.headOfFlush]}>
        <Text kind="h3" role="heading" style={styles.title}>
          {title}
        </Text>
        {aside}
      </View>
    )}
    {children}
  </View>
);

const styles = StyleSheet.create({
  card: {
    borderWidth: 1,
    borderColor: colors.line,
    borderRadius: radii.card,
    backgroundColor: colors.white,
  },
  padded: { gap: spaces.l, padding: spaces.l },
  flush: { overflow: 'hidden' },
  head: { flexDirection: 'row', alignItems: 'center', gap: spaces.s },
  headOfFlush: { paddingHorizontal: spaces.l, paddingTop: spaces.l, paddingBottom: spaces.s },
  title: { flex: 1 },
});
