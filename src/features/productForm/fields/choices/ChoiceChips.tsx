import { StyleSheet, View } from 'react-native';

import type { Choice, Id } from '@/store/products/types';
import { Touchable } from '@/ui/buttons/Touchable';
import { Text } from '@/ui/texts/Text';
import { colors, rem, spaces } from '@/ui/theme/theme';

interface Props {
  choices: readonly Choice[];
  isChosen: (id: Id) => boolean;
  onPress: (id: Id) => void;
}

/** Choices that are taken and given back with a touch: one of them, several or none. */
export const ChoiceChips = ({ choices, isChosen, onPress }: Props) => (
  <View style={styles.row}>
    {choices.map(({ id, name }) => (
      <Touchable
        key={id}
        role="checkbox"
        aria-checked={isChosen(id)}
        feedback="fade"
        height={HEIGHT}
        onPress={() => onPress(id)}
        style={[styles.chip, isChosen(id) && styles.chosen]}
      >
        <Text kind="d2" color={isChosen(id) ? colors.white : undefined}>
          {name}
        </Text>
      </Touchable>
    ))}
  </View>
);

const HEIGHT = rem(2.1);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: spaces.s },
  chip: {
    minHeight: HEIGHT,
    justifyContent: 'center',
    paddingHorizontal: spaces.m,
    borderWidth: 1,
    borderColor: colors.fieldLine,
    borderRadius: HEIGHT / 2,
    backgroundColor: colors.white,
  },
  chosen: { borderColor: colors.green, backgroundColor: colors.green },
});
