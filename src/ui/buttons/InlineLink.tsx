import { StyleSheet } from 'react-native';

import { onKeys } from '../gestures/onKeys';
import { Text, type TextProps } from '../texts/Text';
import { colors } from '../theme/theme';

interface Props extends Omit<TextProps, 'onPress' | 'kind' | 'role'> {
  onPress: () => void;
}

/** A part of a sentence that can be pressed; it stands inside a `Text`. */
export function InlineLink({ onPress, color = colors.greenText, style, ...rest }: Props) {
  return (
    <Text
      kind="inherit"
      role="link"
      {...rest}
      color={color}
      {...onKeys({ Enter: onPress })}
      onPress={onPress}
      style={[styles.link, style]}
    />
  );
}

const styles = StyleSheet.create({
  link: { textDecorationLine: 'underline' },
});
