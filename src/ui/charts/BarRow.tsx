import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Text } from '../texts/Text';
import { colors, rem, spaces } from '../theme/theme';

interface Props {
  /** What is counted: a text, or a drawing of it. */
  label: ReactNode;
  /** How many of them there are, and among how many. */
  count: number;
  total: number;
  /** What a screen reader says for the label. */
  name?: string;
  color?: string;
}

/** One part of a whole as a bar, for example how many gave four stars. */
export function BarRow({ label, count, total, name, color = colors.green }: Props) {
  const share = total > 0 ? Math.min(1, Math.max(0, count / total)) : 0;
  const spoken = name ?? (typeof label === 'string' ? label : undefined);
  return (
    <View
      accessible
      role="img"
      aria-label={[spoken, count].filter((part) => part != null).join(': ')}
      style={styles.row}
    >
      <View style={styles.label}>{typeof label === 'string' ? <Text kind="d2">{label}</Text> : label}</View>
      <View style={styles.track}>
        <View style={[styles.bar, { width: `${share * 100}%`, backgroundColor: color }]} />
      </View>
      <Text kind="d2" color={colors.quietText} style={styles.count}>
        {count}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { minHeight: rem(1.6), flexDirection: 'row', alignItems: 'center', gap: spaces.s },
  label: { minWidth: rem(1.8), flexDirection: 'row', alignItems: 'center', gap: spaces.xs },
  track: { flex: 1, height: 6, borderRadius: 3, backgroundColor: colors.light, overflow: 'hidden' },
  bar: { height: 6, borderRadius: 3 },
  count: { minWidth: rem(1.8), textAlign: 'right' },
});
