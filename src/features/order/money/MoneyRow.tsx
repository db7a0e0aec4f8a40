import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { StyleSheet } from 'react-native';

import { Text } from '@/ui/texts/Text';
import { colors, rem, spaces } from '@/ui/theme/theme';
import { Touchable } from '@/ui/buttons/Touchable';

interface Props {
  title: string;
  onPress: () => void;
  /** Ends something: red, and without the arrow that leads on. */
  isFinal?: boolean;
  hideTopLine?: boolean;
  testID: string;
}

export const MoneyRow = ({ title, onPress, isFinal, hideTopLine, testID }: Props) => (
  <Touchable
    feedback="fade"
    onPress={onPress}
    style={[styles.row, !hideTopLine && styles.divided]}
    testID={testID}
  >
    <Text color={isFinal ? colors.error : undefined} style={styles.title}>
      {title}
    </Text>
    {!isFinal && <MaterialIcons name="chevron-right" size={rem(1.5)} color={colors.mildGray} />}
  </Touchable>
);

const styles = StyleSheet.create({
  row: { minHeight: rem(3), flexDirection: 'row', alignItems: 'center', gap: spaces.s },
  divided: { borderTopWidth: 1, borderColor: colors.line },
  title: { flex: 1 },
});
