import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Text } from '@/ui/texts/Text';
import { colors, spaces } from '@/ui/theme/theme';

interface Props {
  title?: string;
  /** One text a line. */
  desc?: string[];
  children?: ReactNode;
}

/** A filled part of the product's form. */
export const PreviewBlock = ({ title, desc = [], children }: Props) => (
  <View style={styles.block}>
    {!!title && (
      // The star marks what has to be filled in.
      <Text bold role="heading">
        {title.replace('*', '')}
      </Text>
    )}
    {desc.map((line, index) => (
      <Text key={index}>{line}</Text>
    ))}
    {children}
  </View>
);

const styles = StyleSheet.create({
  block: { gap: spaces.xs, paddingVertical: spaces.m, borderTopWidth: 1, borderColor: colors.line },
});
