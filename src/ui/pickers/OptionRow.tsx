import FontAwesome from '@expo/vector-icons/FontAwesome';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Touchable } from '../buttons/Touchable';
import { Text } from '../texts/Text';
import { colors, rem, sizes, spaces } from '../theme/theme';

interface Props {
  title: string;
  isChosen: boolean;
  onPress: () => void;
  layout?: StyleProp<ViewStyle>;
}

/** One of the values that a field unfolds. */
export const OptionRow = ({ title, isChosen, onPress, layout }: Props) => (
  <Touchable
    role="radio"
    aria-checked={isChosen}
    feedback="fade"
    onPress={onPress}
    style={[styles.row, layout]}
  >
    <Text bold={isChosen} style={styles.title}>
      {title}
    </Text>
    {isChosen && (
      <View aria-hidden>
        <FontAwesome name="check" size={rem(1)} color={colors.green} />
      </View>
    )}
  </Touchable>
);

const styles = StyleSheet.create({
  row: { minHeight: sizes.touch, flexDirection: 'row', alignItems: 'center', gap: spaces.s },
  title: { flex: 1 },
});
