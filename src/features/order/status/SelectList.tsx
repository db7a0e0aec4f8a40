import FontAwesome from '@expo/vector-icons/FontAwesome';
import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { colors, hairline, rem, sizes, spaces } from '@/ui/theme';
import { Touchable } from '@/ui/Touchable';

interface Item {
  id: number | string;
  key?: string;
}

export interface SelectListProps<T extends Item> {
  data: readonly T[];
  isSelected: (item: T) => boolean;
  renderItem: (item: T) => ReactNode;
  onPress: (item: T) => void;
  layout?: StyleProp<ViewStyle>;
  /** A row's own is this, "_" and its position. */
  testID?: string;
}

/** Rows that are ticked or not. */
export function SelectList<T extends Item>(props: SelectListProps<T>) {
  const { data, isSelected, renderItem, onPress, layout, testID } = props;
  return (
    <View style={layout}>
      {data.map((item, index) => (
        <Touchable
          // An order may hold the same product twice.
          key={`${item.key ?? item.id}_${index}`}
          role="checkbox"
          aria-checked={isSelected(item)}
          feedback="fade"
          onPress={() => onPress(item)}
          style={[styles.row, index > 0 && styles.divided]}
          testID={testID && `${testID}_${index}`}
        >
          <View style={styles.content}>{renderItem(item)}</View>
          <Mark isOn={isSelected(item)} />
        </Touchable>
      ))}
    </View>
  );
}

/** Large: it is read at arm's length, with a bunch of flowers in the other hand. */
const Mark = ({ isOn }: { isOn: boolean }) => (
  <View aria-hidden style={styles.mark}>
    {isOn ? (
      <FontAwesome name="check-circle" size={rem(2.05)} color={colors.green} />
    ) : (
      <View style={styles.empty} />
    )}
  </View>
);

interface IdSelectListProps<T extends Item> extends Omit<SelectListProps<T>, 'isSelected'> {
  selected: readonly Item['id'][];
}

export const IdSelectList = <T extends Item>({ selected, ...rest }: IdSelectListProps<T>) => (
  <SelectList {...rest} isSelected={({ id }) => selected.includes(id)} />
);

const styles = StyleSheet.create({
  row: {
    minHeight: sizes.touch,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spaces.m,
    paddingVertical: spaces.s,
  },
  divided: { borderTopWidth: hairline, borderColor: colors.line },
  content: { flex: 1 },
  mark: { width: rem(2.05), height: rem(2.05), alignItems: 'center', justifyContent: 'center' },
  empty: {
    width: rem(1.6667),
    height: rem(1.6667),
    borderRadius: rem(0.8334),
    borderWidth: 1,
    borderColor: '#a9b4b4',
    backgroundColor: colors.ground,
  },
});
