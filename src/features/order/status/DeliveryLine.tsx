import { StyleSheet, View } from 'react-native';

import { colors, rem, spaces } from '@/ui/theme/theme';

import { StatusText } from './StatusBlock';

interface DeliveryPoint {
  label: string;
  isReached?: boolean;
}

interface Props {
  points: DeliveryPoint[];
  /** How far the line is filled, in percent. */
  share: number;
}

/** How far a delivery has come. */
export const DeliveryLine = ({ points, share }: Props) => (
  <View style={styles.column}>
    <View style={styles.track}>
      <View style={[styles.bar, { width: `${share}%` }]} />
    </View>
    <View style={styles.row}>
      {points.map(({ label, isReached }) => (
        <View key={label} style={styles.step}>
          <View style={[styles.point, isReached && styles.reached]} />
          <StatusText
            kind="d3"
            centered
            bold={isReached}
            numberOfLines={3}
            style={points.length > FEW && styles.narrow}
          >
            {label}
          </StatusText>
        </View>
      ))}
    </View>
  </View>
);

/** More of them leave a long word no room on a small phone. */
const FEW = 3;
const POINT = rem(0.8);
const TRACK = rem(0.25);

const styles = StyleSheet.create({
  column: { marginHorizontal: -spaces.s, marginVertical: spaces.xs },
  track: {
    position: 'absolute',
    top: (POINT - TRACK) / 2,
    left: 0,
    right: 0,
    height: TRACK,
    borderRadius: TRACK,
    backgroundColor: 'rgba(255, 255, 255, 0.35)',
    overflow: 'hidden',
  },
  bar: { height: TRACK, borderRadius: TRACK, backgroundColor: colors.white },
  row: { flexDirection: 'row' },
  step: { flex: 1, alignItems: 'center', gap: spaces.xs, paddingHorizontal: 1 },
  point: {
    width: POINT,
    height: POINT,
    borderRadius: POINT / 2,
    borderWidth: 2,
    borderColor: colors.white,
    backgroundColor: 'rgba(0, 0, 0, 0.18)',
  },
  narrow: { fontSize: rem(0.68) },
  reached: { backgroundColor: colors.white },
});
