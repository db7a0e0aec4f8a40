import { StyleSheet } from 'react-native';

import { Text } from '@/ui/texts/Text';
import { colors, spaces } from '@/ui/theme/theme';

interface Props {
  children?: string;
}

/** What is wrong with the field above. */
export const FieldError = ({ children }: Props) =>
  children ? (
    <Text kind="d2" color={colors.error} aria-live="polite" style={styles.text}>
      {children}
    </Text>
  ) : null;

/** Helps to fill in the field above. */
export const FieldHint = ({ children }: Props) =>
  children ? (
    <Text kind="d2" color={colors.quietText} style={styles.text}>
      {children}
    </Text>
  ) : null;

const styles = StyleSheet.create({ text: { marginTop: spaces.xs, paddingHorizontal: spaces.m } });
