import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { BottomCard } from '../windows/BottomCard';
import { SelectField, type SelectFieldProps } from '../fields/SelectField';
import { Text } from '../texts/Text';
import { rem, spaces } from '../theme/theme';
import { OptionRow } from './OptionRow';

interface ListItem<Value> {
  value: Value;
  label: string;
}

interface Props<Value> extends Pick<
  SelectFieldProps,
  'title' | 'hasError' | 'disabled' | 'isPlain' | 'layout' | 'testID'
> {
  items: readonly ListItem<Value>[];
  value: Value | undefined;
  onChange: (value: Value) => void;
  /** Shown as the value while it is none of the items. */
  placeholder?: string;
}

const ROW = rem(2.9);

/** A field that opens a list at the bottom edge, of which one row is chosen. */
export function ListPicker<Value extends string | number>(props: Props<Value>) {
  const { items, value, onChange, placeholder, ...field } = props;
  const [isOpen, setOpen] = useState(false);
  const chosen = items.findIndex((item) => item.value === value);
  return (
    <>
      <SelectField
        {...field}
        text={items[chosen]?.label ?? placeholder}
        isOpen={isOpen}
        onPress={() => setOpen(true)}
      />
      {isOpen && (
        <BottomCard label={field.title} onClosed={() => setOpen(false)}>
          {(close) => (
            <>
              {!!field.title && (
                <Text kind="h2" centered style={styles.title}>
                  {field.title}
                </Text>
              )}
              <ScrollView
                bounces={false}
                role="radiogroup"
                // The chosen row is in sight at once, with what comes before it.
                ref={(list) => list?.scrollTo({ y: Math.max(0, chosen - 2) * ROW, animated: false })}
                contentOffset={{ x: 0, y: Math.max(0, chosen - 2) * ROW }}
                style={styles.list}
              >
                {items.map((item, index) => (
                  <OptionRow
                    key={item.value}
                    title={item.label}
                    isChosen={index === chosen}
                    onPress={() => close(() => onChange(item.value))}
                    layout={styles.row}
                  />
                ))}
              </ScrollView>
            </>
          )}
        </BottomCard>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  title: { padding: spaces.m },
  list: { flexGrow: 0 },
  row: { minHeight: ROW, paddingHorizontal: spaces.l },
});
