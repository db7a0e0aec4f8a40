import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { SelectField } from './SelectField';
import { Text } from '../texts/Text';
import { colors, radii, sizes, spaces } from '../theme/theme';
import { Touchable } from '../buttons/Touchable';

interface Props {
  placeholder: string;
  items: readonly { title: string; value: string }[];
  /** Matches an item's value exactly: the number 1 is not the text "1". */
  selected: unknown;
  onPress: (value: string) => void;
  hasError?: boolean;
  editable?: boolean;
  testID?: string;
}

/** A field that unfolds its few choices right below itself. */
export function DropdownSelect({
  placeholder,
  items,
  selected,
  onPress,
  hasError,
  editable = true,
  testID,
}: Props) {
  const [isOpen, setOpen] = useState(false);
  const isUnfolded = isOpen && editable;
  return (
    <View>
      <SelectField
        title={placeholder}
        text={items.find(({ value }) => value === selected)?.title}
        isOpen={isUnfolded}
        onPress={() => setOpen(!isOpen)}
        hasError={hasError}
        disabled={!editable}
        testID={testID}
      />
      {isUnfolded && (
        <View role="radiogroup" style={styles.list}>
          {items.map(({ title, value }) => (
            <Touchable
              key={value}
              role="radio"
              aria-checked={value === selected}
              feedback="fade"
              onPress={() => {
                setOpen(false);
                onPress(value);
              }}
              style={styles.row}
            >
              <Text bold={value === selected}>{title}</Text>
            </Touchable>
          ))}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  list: {
    marginTop: spaces.xs,
    borderWidth: 1,
    borderColor: colors.line,
    borderRadius: radii.field,
    backgroundColor: colors.white,
  },
  row: { minHeight: sizes.touch, justifyContent: 'center', padding: spaces.m },
});
