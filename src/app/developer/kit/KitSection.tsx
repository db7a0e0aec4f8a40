import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Text } from '@/ui/texts/Text';
import { spaces } from '@/ui/theme/theme';

interface Props {
  title: string;
  children: ReactNode;
}

/** A part of the kit's page. */
export function KitSection({ title, children }: Props) {
  return (
    <View style={styles.section}>
      <Text kind="h3">{title}</Text>
      {children}
    </View>
  );
}

export const KitRow = ({ children }: { children: ReactNode }) => <View style={styles.row}>{children}</View>;

const styles = StyleSheet.create({
  section: { gap: spaces.m },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    flexWrap: 'wrap',
    rowGap: spaces.s,
  },
});
