import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { SelectField } from './SelectField';
import { OptionRow } from '../pickers/OptionRow';
import { colors, radii, spaces } from '../theme/theme';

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
            <OptionRow
              key={value}
              title={title}
              isChosen={value === selected}
              onPress={() => {
                setOpen(false);
                onPress(value);
              }}
              layout={styles.row}
            />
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
  row: { padding: spaces.m },
});
