import { StyleSheet, View } from 'react-native';

import { spaces } from '@/ui/theme/theme';

import { StatusText } from './StatusBlock';

interface Props {
  label: string;
  value?: string;
}

/** One fact on the block of a state: what it is, and how much or when. */
export const StatusRow = ({ label, value }: Props) => (
  <View style={styles.row}>
    <StatusText style={styles.label}>{label}</StatusText>
    {!!value && (
      <StatusText bold style={styles.value}>
        {value}
      </StatusText>
    )}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: spaces.m },
  label: { flexShrink: 1 },
  // A browser breaks a time in two rather than let the label take another line.
  value: { flexShrink: 0 },
});
