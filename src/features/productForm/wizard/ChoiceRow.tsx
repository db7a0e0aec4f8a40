import FontAwesome from '@expo/vector-icons/FontAwesome';
import { StyleSheet, View } from 'react-native';

import { Touchable } from '@/ui/buttons/Touchable';
import { Text } from '@/ui/texts/Text';
import { colors, rem, spaces } from '@/ui/theme/theme';

interface Props {
  title: string;
  text?: string;
  onPress: () => void;
  testID?: string;
}

/** An answer that leads on at once. */
export const ChoiceRow = ({ title, text, onPress, testID }: Props) => (
  <Touchable onPress={onPress} style={styles.row} testID={testID}>
    <View style={styles.texts}>
      <Text bold>{title}</Text>
      {!!text && (
        <Text kind="d2" color={colors.quietText}>
          {text}
        </Text>
      )}
    </View>
    <FontAwesome name="angle-right" size={rem(1.3)} color={colors.disabled} />
  </Touchable>
);

const styles = StyleSheet.create({
  row: {
    minHeight: rem(3.5),
    flexDirection: 'row',
    alignItems: 'center',
    gap: spaces.m,
    marginHorizontal: spaces.l,
    paddingVertical: spaces.m,
    borderBottomWidth: 1,
    borderColor: colors.line,
  },
  texts: { flex: 1, gap: 2 },
});
