import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { Touchable } from '../buttons/Touchable';
import { Text } from '../texts/Text';
import { colors, rem, sizes, spaces } from '../theme/theme';

interface Chip<Value> {
  value: Value;
  title: string;
  /** Stands before the title. */
  renderIcon?: (isActive: boolean) => ReactNode;
  /** How many there are. An icon then stands between the title and this. */
  count?: number;
}

interface Props<Value> {
  items: readonly Chip<Value>[];
  value: Value;
  onPress: (value: Value) => void;
  /** What is chosen here. */
  label?: string;
  /** Goes on in the next line in place of scrolling. */
  wraps?: boolean;
  activeColor?: string;
  /** Begins the test ids of the chips. */
  testID?: string;
}

/** A row of filters or periods, of which one holds. */
export function Chips<Value extends string | number>(props: Props<Value>) {
  const { items, value: active, onPress, label, wraps, activeColor = colors.black, testID } = props;
  const chips = items.map(({ value, title, renderIcon, count }) => {
    const isActive = value === active;
    const icon = renderIcon?.(isActive);
    const write = (text: string) => (
      <Text kind="d2" color={isActive ? colors.white : undefined}>
        {text}
      </Text>
    );
    return (
      <Touchable
        key={value}
        role="tab"
        aria-selected={isActive}
        feedback="fade"
        height={HEIGHT}
        onPress={() => onPress(value)}
        style={[styles.chip, isActive && { backgroundColor: activeColor }]}
        testID={testID && `${testID}_${value}`}
      >
        {count === undefined && icon}
        {write(title)}
        {count !== undefined && icon}
        {count !== undefined && write(`(${count})`)}
      </Touchable>
    );
  });
  if (wraps) {
    return (
      <View role="tablist" aria-label={label} style={[styles.row, styles.wrapping]}>
        {chips}
      </View>
    );
  }
  return (
    <ScrollView
      horizontal
      role="tablist"
      aria-label={label}
      showsHorizontalScrollIndicator={false}
      style={styles.line}
      contentContainerStyle={styles.row}
    >
      {chips}
    </ScrollView>
  );
}

const HEIGHT = rem(1.9);

const styles = StyleSheet.create({
  /** A page with room to spare would stretch it. */
  line: { flexGrow: 0 },
  row: { flexDirection: 'row', gap: spaces.s, paddingHorizontal: rem(1), paddingVertical: spaces.m },
  // No chip takes the touches of the line below.
  wrapping: { flexWrap: 'wrap', rowGap: Math.max(spaces.m, sizes.touch - HEIGHT) },
  chip: {
    height: HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spaces.xs,
    paddingHorizontal: spaces.m,
    borderRadius: HEIGHT / 2,
    backgroundColor: colors.ground,
  },
});
