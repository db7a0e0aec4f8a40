import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { CheckMark } from './CheckMark';
import { Text } from '../texts/Text';
import { colors, sizes, spaces } from '../theme/theme';
import { Touchable } from '../buttons/Touchable';

interface Props {
  checked: boolean;
  title: string;
  /** A quiet line under the title. */
  text?: string;
  onPress: () => void;
  disabled?: boolean;
  /** A line below sets it off from the next row. */
  hasLine?: boolean;
  layout?: StyleProp<ViewStyle>;
  testID?: string;
}

/** A line of text that is ticked or not. */
export function CheckRow({ checked, title, text, onPress, disabled, hasLine, layout, testID }: Props) {
  return (
    <Touchable
      role="checkbox"
      aria-checked={checked}
      aria-label={text ? `${title}. ${text}` : title}
      disabled={disabled}
      feedback="fade"
      onPress={onPress}
      style={[styles.row, !!text && styles.tall, hasLine && styles.line, layout]}
      testID={testID}
    >
      <CheckMark checked={checked} />
      <View style={styles.texts}>
        <Text color={disabled ? colors.disabledText : undefined}>{title}</Text>
        {!!text && (
          <Text kind="d2" color={colors.quietText}>
            {text}
          </Text>
        )}
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { minHeight: sizes.touch, flexDirection: 'row', alignItems: 'center', gap: spaces.s },
  tall: { alignItems: 'flex-start', paddingVertical: spaces.s },
  line: { borderBottomWidth: 1, borderColor: colors.line },
  texts: { flex: 1 },
});
