import { StyleSheet, View } from 'react-native';

import { Text } from '@/ui/texts/Text';
import { colors, radii, rem, spaces } from '@/ui/theme/theme';
import { Touchable } from '@/ui/buttons/Touchable';

interface Props {
  items: readonly { value: number; title: string }[];
  value: number;
  onChange: (value: number) => void;
  label: string;
  testID: string;
}

/** Two ways side by side, of which one holds. */
export const Segments = ({ items, value: chosen, onChange, label, testID }: Props) => (
  <View role="radiogroup" aria-label={label} style={styles.row}>
    {items.map(({ value, title }) => {
      const isChosen = value === chosen;
      return (
        <Touchable
          key={value}
          role="radio"
          aria-checked={isChosen}
          feedback="fade"
          onPress={() => onChange(value)}
          style={[styles.segment, isChosen && styles.chosen]}
          testID={`${testID}_${value}`}
        >
          <Text kind="d2" centered bold={isChosen} color={isChosen ? colors.greenText : undefined}>
            {title}
          </Text>
        </Touchable>
      );
    })}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: spaces.s },
  segment: {
    flex: 1,
    minHeight: rem(2.8),
    justifyContent: 'center',
    padding: spaces.s,
    borderWidth: 2,
    borderColor: colors.line,
    borderRadius: radii.field,
  },
  chosen: { borderColor: colors.green, backgroundColor: '#e9f6f4' },
});
