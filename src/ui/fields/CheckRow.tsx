import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { CheckMark } from './CheckMark';
import { Text } from '../texts/Text';
import { colors, sizes, spaces } from '../theme/theme';
import { Touchable } from '../buttons/Touchable';

interface Props {
  checked: boolean;
  title: string;
  onPress: () => void;
  disabled?: boolean;
  /** A line below sets it off from the next row. */
  hasLine?: boolean;
  layout?: StyleProp<ViewStyle>;
  testID?: string;
}

/** A line of text that is ticked or not. */
export function CheckRow({ checked, title, onPress, disabled, hasLine, layout, testID }: Props) {
  return (
    <Touchable
      role="checkbox"
      aria-checked={checked}
      aria-label={title}
      disabled={disabled}
      feedback="fade"
      onPress={onPress}
      style={[styles.row, hasLine && styles.line, layout]}
      testID={testID}
    >
      <CheckMark checked={checked} />
      <Text color={disabled ? colors.mildGray : undefined} style={styles.title}>
        {title}
      </Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { minHeight: sizes.touch, flexDirection: 'row', alignItems: 'center', gap: spaces.s },
  line: { borderBottomWidth: 1, borderColor: colors.line },
  title: { flex: 1 },
});
