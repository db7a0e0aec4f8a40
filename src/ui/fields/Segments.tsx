import { StyleSheet, View } from 'react-native';

import { Touchable } from '../buttons/Touchable';
import { Text } from '../texts/Text';
import { colors, radii, sizes, spaces } from '../theme/theme';

interface Props<Value> {
  items: readonly { value: Value; title: string }[];
  value: Value;
  onChange: (value: Value) => void;
  /** What is chosen here. */
  label: string;
  testID?: string;
}

/** Two or three ways side by side, of which one holds. */
export const Segments = <Value extends string | number>(props: Props<Value>) => (
  <View role="radiogroup" aria-label={props.label} style={styles.row}>
    {props.items.map(({ value, title }) => {
      const isChosen = value === props.value;
      return (
        <Touchable
          key={value}
          role="radio"
          aria-checked={isChosen}
          feedback="fade"
          onPress={() => props.onChange(value)}
          style={[styles.segment, isChosen && styles.chosen]}
          testID={props.testID && `${props.testID}_${value}`}
        >
          {/* Bold, a long title could take another line, and all below would move. */}
          <Text kind="d2" centered color={isChosen ? colors.black : colors.quietText}>
            {title}
          </Text>
        </Touchable>
      );
    })}
  </View>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    gap: spaces.xs,
    padding: spaces.xs,
    borderRadius: radii.card,
    backgroundColor: colors.segmentGround,
  },
  segment: {
    flex: 1,
    minHeight: sizes.touch,
    justifyContent: 'center',
    paddingVertical: spaces.xs,
    paddingHorizontal: spaces.s,
    borderRadius: radii.field,
  },
  chosen: { backgroundColor: colors.white, boxShadow: '0 1px 3px rgba(20, 60, 60, 0.2)' },
});
