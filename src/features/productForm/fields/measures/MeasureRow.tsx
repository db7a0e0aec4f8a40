import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { spaces } from '@/ui/theme/theme';

/** Numbers and their unit side by side. */
export const MeasureRow = ({ children }: { children: ReactNode }) => (
  <View style={styles.row}>{children}</View>
);

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'flex-start', gap: spaces.s } });
