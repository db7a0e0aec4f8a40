import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { SelectMark } from '@/ui/fields/SelectMark';
import { colors, hairline, sizes, spaces } from '@/ui/theme/theme';
import { Touchable } from '@/ui/buttons/Touchable';

interface Item {
  id: number | string;
  key?: string;
}

interface SelectListProps<T extends Item> {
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
          <SelectMark isOn={isSelected(item)} />
        </Touchable>
      ))}
    </View>
  );
}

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
});
