import { StyleSheet, View } from 'react-native';

import { Text } from '../texts/Text';
import { colors, rem, spaces } from '../theme/theme';

interface Props {
  /** From 0 to 1. */
  share: number;
  /** What is being sent. */
  label: string;
  color?: string;
  trackColor?: string;
}

/** How much of a file has gone out. The last hundredth is the marketplace's: it still has to take the file in. */
export function SentShare({ share, label, color = colors.greenText, trackColor = colors.light }: Props) {
  const percent = Math.min(99, Math.floor(share * 100));
  return (
    <View
      role="progressbar"
      aria-label={label}
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={percent}
      style={styles.row}
    >
      <View style={[styles.track, { backgroundColor: trackColor }]}>
        <View style={[styles.bar, { width: `${percent}%`, backgroundColor: color }]} />
      </View>
      <Text kind="d2" bold color={color} style={styles.percent}>
        {`${percent}%`}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: spaces.s },
  track: { flex: 1, height: 6, borderRadius: 3, overflow: 'hidden' },
  bar: { height: 6, borderRadius: 3 },
  percent: { minWidth: rem(2.2), textAlign: 'right' },
});
