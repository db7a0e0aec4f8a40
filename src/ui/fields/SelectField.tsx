import FontAwesome from '@expo/vector-icons/FontAwesome';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Text } from '../texts/Text';
import { colors, radii, rem, spaces } from '../theme/theme';
import { Touchable } from '../buttons/Touchable';

export interface SelectFieldProps {
  /** Fills the empty field, and stands small over a value. */
  title?: string;
  /** Names the field to a screen reader where it has no title. */
  label?: string;
  /** The value as text. */
  text?: string;
  isOpen: boolean;
  onPress: () => void;
  hasError?: boolean;
  disabled?: boolean;
  /** Only the value and the arrow, for a place in a row that has its own frame. */
  isPlain?: boolean;
  layout?: StyleProp<ViewStyle>;
  testID?: string;
}

/** A field whose value is chosen, not typed. */
export function SelectField(props: SelectFieldProps) {
  const { title, label = title, text, isOpen, onPress, hasError, disabled, isPlain, layout, testID } = props;
  const color = disabled ? colors.disabledText : undefined;
  return (
    <Touchable
      role="combobox"
      aria-expanded={isOpen}
      aria-label={[label, text].filter(Boolean).join(': ')}
      disabled={disabled}
      feedback="fade"
      onPress={onPress}
      testID={testID}
      style={[
        styles.field,
        !isPlain && styles.framed,
        !isPlain && disabled && styles.disabled,
        !isPlain && hasError && styles.failed,
        layout,
      ]}
    >
      <View style={styles.texts}>
        {!!title && !isPlain && (
          <Text color={color ?? colors.label} style={!!text && styles.raised}>
            {title}
          </Text>
        )}
        {(!!text || isPlain) && <Text color={color}>{text || title}</Text>}
      </View>
      <FontAwesome
        name={isOpen ? 'angle-up' : 'angle-down'}
        size={rem(1.3)}
        color={disabled ? colors.gray : colors.black}
      />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  field: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: spaces.s },
  framed: {
    // As high as a text field with its label.
    minHeight: rem(3.15) + 2,
    paddingHorizontal: spaces.m,
    paddingVertical: rem(0.3),
    borderWidth: 1,
    borderColor: colors.fieldLine,
    borderRadius: radii.field,
    backgroundColor: colors.white,
  },
  disabled: { backgroundColor: colors.ground, borderColor: colors.line },
  failed: { borderColor: colors.error },
  texts: { flexShrink: 1, flexGrow: 1 },
  raised: { fontSize: rem(0.8), lineHeight: rem(1.05) },
});
