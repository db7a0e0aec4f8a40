import type { ReactNode } from 'react';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { Card } from '@/ui/sections/Card';
import { spaces } from '@/ui/theme/theme';

interface Props {
  children: ReactNode;
  layout?: StyleProp<ViewStyle>;
}

/** One subject of the order's details. */
export const DetailsCard = ({ children, layout }: Props) => (
  <Card layout={[styles.card, layout]}>{children}</Card>
);

const styles = StyleSheet.create({
  card: {
    marginBottom: spaces.m,
  },
});
