import { StyleSheet, View } from 'react-native';

import { findChoice } from '@/store/products/findChoice';
import type { Id, ProductFieldInfo } from '@/store/products/types';
import { ListPicker } from '@/ui/pickers/ListPicker';
import { Text } from '@/ui/texts/Text';
import { colors, rem, spaces } from '@/ui/theme/theme';

interface Props {
  units: ProductFieldInfo['measure'];
  value: Id;
  onChange: (unit: Id) => void;
  hasError?: boolean;
}

/** The unit beside a number. A single one is only named. */
export function UnitPicker({ units = [], value, onChange, hasError }: Props) {
  if (units.length < 2) {
    return (
      units.length > 0 && (
        <View style={styles.single}>
          <Text color={colors.quietText}>{units[0].name}</Text>
        </View>
      )
    );
  }
  return (
    <ListPicker
      items={units.map(({ id, name }) => ({ value: id, label: name }))}
      value={(findChoice(units, value) ?? units[0]).id}
      onChange={onChange}
      hasError={hasError}
      layout={styles.picker}
    />
  );
}

const styles = StyleSheet.create({
  single: { minHeight: rem(3.2), justifyContent: 'center', paddingRight: spaces.m },
  picker: { minWidth: rem(6), maxWidth: '45%' },
});
