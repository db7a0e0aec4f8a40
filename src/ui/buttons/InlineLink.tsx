import { StyleSheet } from 'react-native';

import { onKeys } from '../gestures/onKeys';
import { Text, type TextProps } from '../texts/Text';
import { colors } from '../theme/theme';

interface Props extends Omit<TextProps, 'onPress' | 'kind' | 'role'> {
  onPress: () => void;
}

/** A part of a sentence that can be pressed; it stands inside a `Text`. */
export function InlineLink({ onPress, style, ...rest }: Props) {
  return (
    <Text
      kind="inherit"
      role="link"
      {...rest}
      {...onKeys({ Enter: onPress })}
      onPress={onPress}
      style={[styles.link, style]}
    />
  );
}

const styles = StyleSheet.create({
  link: { color: colors.greenText, textDecorationLine: 'underline' },
});
