import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Text } from '@/ui/texts/Text';
import { colors, spaces } from '@/ui/theme/theme';

interface Props {
  title: string;
  /** Explain it, one paragraph each. */
  notes?: (string | undefined)[];
  /** Follows the notes. */
  link?: ReactNode;
  children: ReactNode;
}

/** One subject of the form. */
export const FormSection = ({ title, notes = [], link, children }: Props) => (
  <View style={styles.section}>
    <View style={styles.head}>
      <Text kind="h3" role="heading">
        {title}
      </Text>
      {notes.map(
        (note) =>
          !!note && (
            <Text key={note} kind="d2" color={colors.quietText}>
              {note}
            </Text>
          ),
      )}
      {link}
    </View>
    {children}
  </View>
);

const styles = StyleSheet.create({
  section: { gap: spaces.m },
  head: { gap: spaces.xs },
});
